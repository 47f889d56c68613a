import { Platform, type TextProps, type TextStyle } from 'react-native';

import type { TypeStyle } from './fonts';

export interface TextBaseProps extends TextProps {
  align?: 'left' | 'center' | 'right';
  uppercase?: boolean;
}

/** What `Text` is drawn with in both kits. */
export function textLook(
  variant: string,
  type: TypeStyle,
  color: string,
  { align, uppercase, style }: TextBaseProps,
): TextProps {
  // Titles are headings for screen readers, by which people find their way through a screen.
  const isHeading = /^(display|h[1-6])/.test(variant);
  const isBalanced = isHeading || align === 'center';
  return {
    accessibilityRole: isHeading ? 'header' : undefined,
    textBreakStrategy: isBalanced ? 'balanced' : undefined,
    style: [
      type,
      { color },
      align && { textAlign: align },
      uppercase && { textTransform: 'uppercase' },
      isBalanced && balancedInBrowser,
      style, // the caller's own wins
    ],
  };
}

/** Lines of about one length, so that no word stands alone on the last. */
const balancedInBrowser = Platform.OS === 'web' && ({ textWrapStyle: 'balance' } as TextStyle);
