import type { StyleProp, TextProps, TextStyle } from 'react-native';

import type { TypeStyle } from './fonts';

export interface TextBaseProps extends TextProps {
  align?: 'left' | 'center' | 'right';
  uppercase?: boolean;
}

/** Titles are headings for screen readers, by which people find their way through a screen. */
export const roleOf = (variant: string): TextProps['accessibilityRole'] =>
  /^(display|h[1-6])/.test(variant) ? 'header' : undefined;

/** The layers of a text's style in both kits: the caller's own comes last and wins. */
export const textStyle = (
  type: TypeStyle,
  color: string,
  { align, uppercase, style }: Pick<TextBaseProps, 'align' | 'uppercase' | 'style'>,
): StyleProp<TextStyle> => [
  type,
  { color },
  align && { textAlign: align },
  uppercase && { textTransform: 'uppercase' },
  style,
];
