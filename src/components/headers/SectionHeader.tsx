import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from '@/design/Text';
import { Touchable } from '@/design/Touchable';
import { spacing } from '@/design/tokens';

interface SectionHeaderProps {
  title: string;
  actionLabel?: string;
  onAction?: () => void;
  /** A short note, shown when there is no action. */
  meta?: string;
  style?: StyleProp<ViewStyle>;
}

export function SectionHeader({ title, actionLabel, onAction, meta, style }: SectionHeaderProps) {
  return (
    <View style={[styles.row, style]}>
      <Text variant="h4" style={styles.title}>
        {title}
      </Text>
      {actionLabel && onAction ? (
        <Touchable
          label={null}
          hitSlop={{ top: 16, bottom: 16, left: 8, right: 8 }}
          pressedOpacity={0.6}
          onPress={onAction}
        >
          <Text variant="buttonSm" tone="primary">
            {actionLabel}
          </Text>
        </Touchable>
      ) : (
        meta && (
          <Text variant="captionStrong" tone="primary">
            {meta}
          </Text>
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingHorizontal: spacing.xs,
  },
  title: { flexShrink: 1 },
});
