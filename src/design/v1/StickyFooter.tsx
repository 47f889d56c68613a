import { FooterRow, type FooterRowProps } from '../base/FooterRow';
import { gradient } from '../gradient';
import { colors, gradients } from './tokens';

interface StickyFooterProps extends FooterRowProps {
  variant?: keyof typeof variants;
}

/** A screen's main actions. It stands after the scrolling content, in a column that fills the screen. */
export const StickyFooter = ({ variant = 'bar', ...row }: StickyFooterProps) => (
  <FooterRow {...row} look={variants[variant]} />
);

const variants = {
  bar: {
    gap: 10,
    paddingTop: 12,
    borderColor: colors.borderSoft,
    borderTopWidth: 1,
    backgroundColor: colors.surface,
  },
  fade: { ...gradient(gradients.footerFade), gap: 10, paddingTop: 24 },
};
