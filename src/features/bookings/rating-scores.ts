import type { InformalBooking } from '@/data/bookings/records';
import type { RatingInput } from '@/data/bookings/service';

export const RATING_CRITERIA = ['workQuality', 'communication', 'timeliness'] as const;

/** 0 where no star was chosen yet. */
export type RatingScores = Record<(typeof RATING_CRITERIA)[number], number>;

/** The mean of the criteria; 0 until each has its stars. */
export function overallScore(scores: RatingScores): number {
  const values = RATING_CRITERIA.map((criterion) => scores[criterion]);
  return values.includes(0) ? 0 : values.reduce((sum, value) => sum + value, 0) / values.length;
}

interface Words {
  review: string;
  /** As they travel, in the order of their choosing. */
  tags: readonly string[];
}

export const ratingInput = (
  { id, workerId }: Pick<InformalBooking, 'id' | 'workerId'>,
  scores: RatingScores,
  { review, tags }: Words,
): RatingInput => ({
  bookingId: id,
  workerId,
  rating: Math.round(overallScore(scores) * 10) / 10,
  ...scores,
  review: review.trim() || undefined,
  tags: tags.length ? [...tags] : undefined,
});
