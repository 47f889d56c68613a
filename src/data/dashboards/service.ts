import { api } from '@/core/api/api';
import { dataOf, rowsOf, type Envelope } from '@/core/api/envelope';

import type { InformalWorkerDashboard, JobSeekerDashboard } from './records';

export const dashboardService = {
  jobSeekerStats: (signal?: AbortSignal) =>
    api
      .get<Envelope<JobSeekerDashboard>>('dashboard/jobseeker/stats', { signal })
      .then(dataOf)
      .then((sent) => ({ ...sent, attention: rowsOf(sent.attention) })),
  informalWorkerStats: (signal?: AbortSignal) =>
    api.get<Envelope<InformalWorkerDashboard>>('dashboard/informal-worker/stats', { signal }).then(dataOf),
};
