import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, type IconName } from './Icon';
import { Text } from './Text';
import { colors, radius, spacing } from './tokens';

export type BannerTone = keyof typeof tones;

interface BannerProps {
  message: string;
  tone?: BannerTone;
  icon?: IconName;
  iconColor?: string;
  /** Stands at the end of the row; the banner itself can't be pressed. */
  action?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A notice above or inside a form or a detail view. */
export function Banner({ message, tone = 'info', icon, iconColor, action, style }: BannerProps) {
  const { background, ink, glyph } = tones[tone];
  return (
    <View style={[styles.row, { backgroundColor: background }, style]}>
      <Icon name={icon ?? glyph} color={iconColor ?? ink} />
      <Text variant="caption" style={[styles.message, { color: ink }]}>
        {message}
      </Text>
      {action}
    </View>
  );
}

const tones = {
  info: { background: colors.infoSoft, ink: colors.infoInk, glyph: 'info-circle-linear' },
  success: { background: colors.leaf, ink: colors.successInk, glyph: 'check-circle-bold' },
  warning: { background: colors.warningSoft, ink: colors.warningInkSoft, glyph: 'shield-warning-bold' },
  accent: { background: colors.accentSoft, ink: colors.accentSoftInk, glyph: 'bell-bing-bold' },
  error: { background: colors.errorSoft, ink: colors.errorInk, glyph: 'danger-circle-bold' },
  neutral: { background: colors.surfaceSubtle, ink: colors.textMuted, glyph: 'info-circle-linear' },
  lime: { background: colors.limeSoft, ink: colors.leafInk, glyph: 'check-circle-bold' },
  sky: { background: colors.skySoft, ink: colors.skyInk, glyph: 'info-circle-linear' },
} satisfies Record<string, { background: string; ink: string; glyph: IconName }>;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm + 2,
    paddingHorizontal: 15,
    paddingVertical: 13,
    borderRadius: radius.lg,
  },
  message: { flex: 1, lineHeight: 18 },
});
