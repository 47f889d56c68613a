import { api } from '@/core/api/api';
import { dataOf, type Envelope } from '@/core/api/envelope';
import { totalOf, type Counted } from '@/data/paging';

import type { PlatformStatistics } from './records';

const oneRecord = { page: 1, per_page: 1 };

/** Public figures; anybody may ask for them. */
export const statisticsService = {
  platform: (signal?: AbortSignal) =>
    api.get<Envelope<PlatformStatistics>>('statistics/platform', { anonymous: true, signal }).then(dataOf),
  publishedWorkerCount: (signal?: AbortSignal) =>
    api.get<Counted>('informal-workers/all', { anonymous: true, query: oneRecord, signal }).then(totalOf),
  openGigCount: (signal?: AbortSignal) =>
    api
      .get<Counted>('informal-jobs', { anonymous: true, query: { ...oneRecord, status: 'OPEN' }, signal })
      .then(totalOf),
  professionalProfileCount: (signal?: AbortSignal) =>
    api.get<Counted>('profiles/all', { anonymous: true, query: oneRecord, signal }).then(totalOf),
};
