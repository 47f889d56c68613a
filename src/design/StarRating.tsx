import { BaseStarRating, type StarRatingProps } from './base/BaseStarRating';
import { colors } from './tokens';

export const StarRating = (props: StarRatingProps) => <BaseStarRating {...props} look={look} />;

const look = {
  glyph: 'star-bold',
  filled: colors.star,
  empty: colors.starEmpty,
  gaps: [6, 2, 1],
} as const;
