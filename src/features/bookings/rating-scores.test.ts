import { booking } from '../../../test/records';
import { overallScore, ratingInput } from './rating-scores';

const scores = (workQuality: number, communication: number, timeliness: number) => ({
  workQuality,
  communication,
  timeliness,
});

test.each([
  [scores(5, 5, 4), 4.7],
  [scores(5, 4, 4), 4.3],
  [scores(3, 3, 3), 3],
])('%j are sent as %d', (given, rating) => {
  expect(ratingInput(booking(), given, { review: ' ', tags: [] })).toEqual({
    bookingId: 50,
    workerId: 20,
    rating,
    ...given,
  });
});

test('there is no overall score before each criterion has its stars', () => {
  expect(overallScore(scores(5, 5, 0))).toBe(0);
});
