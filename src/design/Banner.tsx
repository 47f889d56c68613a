import { StyleSheet } from 'react-native';

import { BaseBanner, type BannerLook, type BannerProps } from './base/BaseBanner';
import { Text } from './Text';
import { colors, radius, spacing } from './tokens';

export type BannerTone = keyof typeof tones;

export const Banner = ({ message, tone = 'info', style, ...row }: BannerProps<BannerTone>) => (
  <BaseBanner {...row} tone={tone} look={tones[tone]} style={[styles.row, style]}>
    <Text variant="caption" style={[styles.message, { color: tones[tone].ink }]}>
      {message}
    </Text>
  </BaseBanner>
);

const tones = {
  info: { background: colors.infoSoft, ink: colors.infoInk, glyph: 'info-circle-linear' },
  success: { background: colors.leaf, ink: colors.successInk, glyph: 'check-circle-bold' },
  warning: { background: colors.warningSoft, ink: colors.warningInkSoft, glyph: 'shield-warning-bold' },
  accent: { background: colors.accentSoft, ink: colors.accentSoftInk, glyph: 'bell-bing-bold' },
  error: { background: colors.errorSoft, ink: colors.errorInk, glyph: 'danger-circle-bold' },
  neutral: { background: colors.surfaceSubtle, ink: colors.textMuted, glyph: 'info-circle-linear' },
  lime: { background: colors.limeSoft, ink: colors.leafInk, glyph: 'check-circle-bold' },
  sky: { background: colors.skySoft, ink: colors.skyInk, glyph: 'info-circle-linear' },
} satisfies Record<string, BannerLook>;

const styles = StyleSheet.create({
  row: {
    flexWrap: 'wrap', // an action goes below a message that it would leave too little room
    gap: spacing.sm + 2,
    paddingHorizontal: 15,
    paddingVertical: 13,
    borderRadius: radius.lg,
  },
  message: { flexGrow: 1, flexShrink: 1, flexBasis: 150, lineHeight: 18 },
});
