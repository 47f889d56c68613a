import { rowsOf } from '@/core/api/envelope';

import type { PublicWorker } from './records';

type Settled = Pick<PublicWorker, 'averageRating' | 'ratings' | 'serviceOfferings' | 'workLocation'>;

/** A server may leave out what a worker doesn't have yet, and send the average as a text. */
export const settledWorker = <Worker extends Settled>(worker: Worker): Worker => ({
  ...worker,
  averageRating: Number(worker.averageRating) || 0,
  ratings: rowsOf(worker.ratings),
  serviceOfferings: rowsOf(worker.serviceOfferings),
  workLocation: worker.workLocation ?? undefined,
});
