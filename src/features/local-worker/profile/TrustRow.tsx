import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { PressableBox } from '@/design/PressableBox';
import { Text } from '@/design/Text';
import { colors, spacing } from '@/design/tokens';

interface TrustRowProps {
  icon: IconName;
  iconColor?: string;
  label: string;
  caption?: string;
  /** The signal is met. */
  success?: boolean;
  trailing?: ReactNode;
  /** Says what a press does, where one does something. */
  action?: string;
  onPress?: () => void;
}

export const TrustRow = ({
  icon,
  success = false,
  iconColor = success ? colors.success : colors.primary,
  label,
  caption,
  trailing = success && <Icon name="check-circle-bold" size={19} color={colors.success} />,
  action = label,
  onPress,
}: TrustRowProps) => (
  <PressableBox label={action} onPress={onPress} style={styles.row}>
    <Icon name={icon} size={19} color={iconColor} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text variant="titleXs" style={styles.label}>
          {label}
        </Text>
        <View>{trailing}</View>
      </View>
      {caption ? (
        <Text variant="caption" tone="subtle">
          {caption}
        </Text>
      ) : null}
    </View>
  </PressableBox>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: spacing.md,
    paddingVertical: 12,
  },
  texts: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  label: { flex: 1 },
});
