/** The seven faces, each a family of its own: a style picks its weight by naming a face. */
export const fonts = {
  displayRegular: 'Lufga-Regular',
  displayMedium: 'Lufga-Medium',
  displaySemiBold: 'Lufga-SemiBold',
  displayBold: 'Lufga-Bold',
  bodyRegular: 'SofiaPro-Regular',
  bodyMedium: 'SofiaPro-Medium',
  bodyBold: 'SofiaPro-Bold',
} as const;

/** Sizes are the same on every screen, narrow or wide; only their rounding differs. Adding 0 turns -0 into 0. */
export const responsiveTypeSize = (size: number) => Math.round(size * 2) / 2 + 0;
export const responsiveSize = (length: number) => Math.round(length) + 0;

export interface TypeStyle {
  fontFamily: string;
  fontSize: number;
  lineHeight: number;
  letterSpacing?: number;
}

/** Builds a scale from rows of face, size, line height and letter spacing. */
export function typeScale<Name extends string>(
  rows: Record<Name, [face: keyof typeof fonts, size: number, lineHeight: number, letterSpacing?: number]>,
) {
  const scale = {} as Record<Name, TypeStyle>;
  for (const name in rows) {
    const [face, size, lineHeight, letterSpacing] = rows[name];
    scale[name] = {
      fontFamily: fonts[face],
      fontSize: responsiveTypeSize(size),
      lineHeight: responsiveTypeSize(lineHeight),
      ...(letterSpacing && { letterSpacing: responsiveTypeSize(letterSpacing) }),
    };
  }
  return scale;
}
