import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/design/Icon';
import * as designV1 from '@/design/v1';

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
    <Icon name={icon} size={20} color={designV1.colors.textSubtle} />
    <designV1.Text variant="bodySm" tone="muted" style={styles.text}>
      <designV1.Text variant="bodySmStrong">{title}</designV1.Text> {message}
    </designV1.Text>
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
    backgroundColor: designV1.colors.surfaceChip,
    borderRadius: designV1.radius.control,
  },
  text: { flex: 1 },
  body: { gap: designV1.spacing.sm, opacity: 0.6 },
});
