import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, radius, spacing } from './tokens';

interface PlaceholderProps {
  message: string;
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
}

/** Says in a quiet line that a card or section has no value to show. */
export const Placeholder = ({ message, icon, style }: PlaceholderProps) => (
  <View style={[styles.row, style]}>
    {icon && <Icon name={icon} size={17} color={colors.textDisabled} />}
    <Text variant="bodySm" tone="disabled" style={styles.message}>
      {message}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md - 2,
    backgroundColor: colors.surfaceSubtle,
    borderRadius: radius.lg,
  },
  message: { flex: 1 },
});
