import { useEffect, useEffectEvent } from 'react';

import { isRecordId } from '@/core/query/record-id';
import { useEmployerJobsQuery } from '@/data/local-jobs/queries';
import { itemsOf } from '@/data/paging';

/**
 * One of the employer's own jobs. The server gives these as a list only, so an old one is looked for on its later
 * pages, until it is found or the last one is read.
 */
export function useEmployerJob(id: number) {
  const jobs = useEmployerJobsQuery();
  const data = itemsOf(jobs)?.find((job) => job.id === id);
  const { hasNextPage, isFetching, isFetchNextPageError, fetchNextPage } = jobs;

  const goesOn = isRecordId(id) && !data && hasNextPage && !isFetchNextPageError;
  const readOn = useEffectEvent(() => void fetchNextPage({ cancelRefetch: false }));
  useEffect(() => {
    if (goesOn && !isFetching) readOn();
  }, [goesOn, isFetching]);

  return { ...jobs, data, isPending: !data && (isFetching || goesOn || jobs.isPending) };
}
