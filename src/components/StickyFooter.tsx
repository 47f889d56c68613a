import { FooterRow, type FooterRowProps } from '@/design/base/FooterRow';
import { gradient } from '@/design/gradient';
import { colors, gradients } from '@/design/tokens';

interface StickyFooterProps extends FooterRowProps {
  variant?: keyof typeof variants;
}

/** A screen's main actions. It stands after the scrolling content, in a column that fills the screen. */
export const StickyFooter = ({ variant = 'fade', ...row }: StickyFooterProps) => (
  <FooterRow {...row} look={variants[variant]} />
);

const variants = {
  fade: { ...gradient(gradients.footerFade), gap: 12, paddingTop: 24 },
  bar: { backgroundColor: colors.surface, gap: 12, paddingTop: 14 },
};
