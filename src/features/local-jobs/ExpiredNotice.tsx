import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import { Text } from '@/design/v1/Text';
import { colors, radius, spacing } from '@/design/v1/tokens';

interface ExpiredNoticeProps {
  title: string;
  message: string;
  icon?: IconName;
  style?: StyleProp<ViewStyle>;
}

/** Stands above something that has closed. */
export const ExpiredNotice = ({
  title,
  message,
  icon = 'clock-circle-linear',
  style,
}: ExpiredNoticeProps) => (
  <View style={[styles.notice, style]}>
    <Icon name={icon} size={20} color={colors.textSubtle} />
    <Text variant="bodySm" tone="muted" style={styles.text}>
      <Text variant="bodySmStrong">{title}</Text> {message}
    </Text>
  </View>
);

/** Dims what has closed; it stays readable and its controls still work. */
export const ExpiredBody = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.body, style]}>{children}</View>
);

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 12,
    backgroundColor: colors.surfaceChip,
    borderRadius: radius.control,
  },
  text: { flex: 1 },
  body: { gap: spacing.sm, opacity: 0.6 },
});
