import {
  useInfiniteQuery,
  useMutation,
  useMutationState,
  useQuery,
  type MutationState,
} from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { isRecordId } from '@/core/query/record-id';
import { byPage } from '@/data/paging';
import { useRefresh, type Repeatable } from '@/data/writes';

import type { InformalJob } from './records';
import { employerService, informalJobsService, type LocalJobFilters, type NewLocalJob } from './service';

export const useInformalJobsQuery = (filters: LocalJobFilters) =>
  useInfiniteQuery({
    queryKey: queryKeys.informalJobs.list(filters),
    queryFn: ({ pageParam, signal }) => informalJobsService.list(filters, pageParam, signal),
    ...byPage,
  });

export const useInformalJobQuery = (id: number) =>
  useQuery({
    queryKey: queryKeys.informalJobs.detail(id),
    queryFn: ({ signal }) => informalJobsService.byId(id, signal),
    enabled: isRecordId(id),
  });

export const useGigMatchSummaryQuery = () =>
  useQuery({
    queryKey: queryKeys.informalJobs.matches(),
    queryFn: ({ signal }) => informalJobsService.matchSummary(signal),
  });

export const useEmployerJobsQuery = () =>
  useInfiniteQuery({
    queryKey: queryKeys.employerJobs.mine(),
    queryFn: ({ pageParam, signal }) => employerService.jobs(pageParam, signal),
    ...byPage,
  });

const POSTING = ['post-job'];

export function usePostJobMutation() {
  const refresh = useRefresh(queryKeys.employerJobs.all);
  return useMutation({
    mutationKey: POSTING,
    mutationFn: ({ idempotencyKey, ...job }: Repeatable<NewLocalJob>) =>
      employerService.createJob(job, idempotencyKey),
    onSuccess: refresh,
    onError: () => void refresh(), // the job may have arrived, and only its answer got lost
  });
}

/** How the latest job is being posted or was, whichever screen began it. */
export const useJobPosting = () =>
  useMutationState({
    filters: { mutationKey: POSTING },
    select: ({ state }) => state as MutationState<InformalJob>,
  }).at(-1);
