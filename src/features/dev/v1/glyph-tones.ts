import { colors, tints } from '@/design/v1';

/** The colours of a glyph and of the well behind it. */
export const glyphTones = {
  primary: { glyph: colors.primary, well: tints.primary10 },
  accent: { glyph: colors.accent, well: tints.accent13 },
  success: { glyph: colors.successInk, well: tints.success14 },
  info: { glyph: colors.infoInk, well: tints.info12 },
  neutral: { glyph: colors.text, well: colors.neutral100 },
  error: { glyph: colors.errorInk, well: tints.error13 },
  warning: { glyph: colors.warningInk, well: tints.warning16 },
};
