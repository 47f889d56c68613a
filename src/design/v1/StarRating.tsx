import { BaseStarRating, type StarRatingProps } from '../base/BaseStarRating';
import { colors } from './tokens';

export const StarRating = ({ size = 12, ...rating }: StarRatingProps) => (
  <BaseStarRating {...rating} size={size} look={look} />
);

const look = {
  glyph: 'star-solid',
  filled: colors.warning,
  empty: colors.neutral200,
  gaps: [6, 3, 1],
} as const;
