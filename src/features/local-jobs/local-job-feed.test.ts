import { localJob } from '../../../test/records';

import { feedOf } from './local-job-feed';

test('jobs that suit the worker come first, and those with a proposal of the worker not at all', () => {
  const jobs = [1, 2, 3, 4, 5].map((id) =>
    localJob({ id, applications: id === 2 || id === 4 ? [{ workerId: 20 }] : [{ workerId: 21 }] }),
  );
  const ids = (workerId?: number) => feedOf(jobs, new Set([4, 5]), workerId).map(({ id }) => id);
  expect(ids(20)).toEqual([5, 1, 3]);
  expect(ids()).toEqual([4, 5, 1, 2, 3]);
});
