import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '../Icon';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

interface BannerProps {
  message: string;
  tone?: keyof typeof tones;
  icon?: IconName;
  /** The glyph's alone: the message keeps the tone's ink. */
  iconColor?: string;
  /** Stands at the end of the row; the banner itself can't be pressed. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A notice inside a form or a page. */
export function Banner({ message, tone = 'info', icon, iconColor, action, style }: BannerProps) {
  const { background, ink, glyph } = tones[tone];
  return (
    <View style={[styles.row, { backgroundColor: background }, style]}>
      <Icon name={icon ?? glyph} size={18} color={iconColor ?? ink} />
      <Text variant="caption" style={[styles.message, { color: ink }]}>
        {message}
      </Text>
      {action}
    </View>
  );
}

const tones = {
  info: { background: tints.info12, ink: colors.infoInk, glyph: 'info-circle-linear' },
  success: { background: tints.success08, ink: colors.successInk, glyph: 'check-circle-bold' },
  warning: { background: tints.warning16, ink: colors.warningInk, glyph: 'danger-triangle-linear' },
  accent: { background: tints.accent08, ink: colors.accentInk, glyph: 'bell-bing-bold' },
  error: { background: tints.error13, ink: colors.errorInk, glyph: 'danger-circle-bold' },
  neutral: { background: colors.neutral100, ink: colors.textMuted, glyph: 'info-circle-linear' },
} satisfies Record<string, { background: string; ink: string; glyph: IconName }>;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    borderRadius: radius.sm + 3,
    paddingHorizontal: 14,
    paddingVertical: 12,
  },
  message: { flex: 1 },
});
