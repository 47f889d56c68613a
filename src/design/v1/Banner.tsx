import { StyleSheet } from 'react-native';

import { BaseBanner, type BannerLook, type BannerProps } from '../base/BaseBanner';
import { Text } from './Text';
import { colors, radius, spacing, tints } from './tokens';

export const Banner = ({ message, tone = 'info', style, ...row }: BannerProps<keyof typeof tones>) => (
  <BaseBanner {...row} tone={tone} look={tones[tone]} glyphSize={18} style={[styles.row, style]}>
    <Text variant="caption" style={[styles.message, { color: tones[tone].ink }]}>
      {message}
    </Text>
  </BaseBanner>
);

const tones = {
  info: { background: tints.info12, ink: colors.infoInk, glyph: 'info-circle-linear' },
  success: { background: tints.success08, ink: colors.successInk, glyph: 'check-circle-bold' },
  warning: { background: tints.warning16, ink: colors.warningInk, glyph: 'danger-triangle-linear' },
  accent: { background: tints.accent08, ink: colors.accentInk, glyph: 'bell-bing-bold' },
  error: { background: tints.error13, ink: colors.errorInk, glyph: 'danger-circle-bold' },
  neutral: { background: colors.neutral100, ink: colors.textMuted, glyph: 'info-circle-linear' },
} satisfies Record<string, BannerLook>;

const styles = StyleSheet.create({
  row: { gap: spacing.sm, borderRadius: radius.sm + 3, paddingHorizontal: 14, paddingVertical: 12 },
  message: { flex: 1 },
});
