import { useInfiniteQuery, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { isRecordId } from '@/core/query/record-id';
import { byPage } from '@/data/paging';
import { useRefresh, type Repeatable } from '@/data/writes';

import type { InterviewWithJob } from './records';
import {
  applicationsService,
  informalApplicationsService,
  interviewsService,
  type ApplicationInput,
  type ProposalInput,
} from './service';

export const useMyApplicationsQuery = (enabled = true) =>
  useQuery({
    queryKey: queryKeys.applications.mine(),
    queryFn: ({ signal }) => applicationsService.mine(signal),
    enabled,
  });

export const useApplicationQuery = (id: number) =>
  useQuery({
    queryKey: queryKeys.applications.detail(id),
    queryFn: ({ signal }) => applicationsService.byId(id, signal),
    enabled: isRecordId(id),
  });

export function useApplyToJobMutation() {
  const queryClient = useQueryClient();
  const refresh = useRefresh(queryKeys.applications.all, queryKeys.dashboard.all);
  return useMutation({
    mutationFn: ({ idempotencyKey, ...application }: Repeatable<ApplicationInput>) =>
      applicationsService.create(application, idempotencyKey),
    // A refusal tells of the job too: it may have closed, or screened the person out. Nobody waits for either.
    onSettled: (_application, _error, { jobId }) => {
      void refresh();
      void queryClient.invalidateQueries({ queryKey: queryKeys.jobs.detail(jobId) });
    },
  });
}

export const useInterviewQuery = (id: number) =>
  useQuery({
    queryKey: queryKeys.interviews.detail(id),
    queryFn: ({ signal }) => interviewsService.byId(id, signal),
    enabled: isRecordId(id),
  });

export function useConfirmInterviewMutation(id: number) {
  const queryClient = useQueryClient();
  const refresh = useRefresh(
    queryKeys.interviews.detail(id),
    queryKeys.applications.all,
    queryKeys.dashboard.all,
  );
  return useMutation({
    mutationFn: interviewsService.confirm,
    onSuccess: () => {
      queryClient.setQueryData<InterviewWithJob>(
        queryKeys.interviews.detail(id),
        (interview) => interview && { ...interview, status: 'ACCEPTED' },
      );
    },
    onSettled: () => void refresh(), // it may have been cancelled meanwhile
  });
}

/** The worker's own proposals on local jobs. */
export const useInformalApplicationsQuery = () =>
  useInfiniteQuery({
    queryKey: queryKeys.informalApplications.mine(),
    queryFn: ({ pageParam, signal }) => informalApplicationsService.mine(pageParam, signal),
    ...byPage,
  });

/** The proposals on one of the employer's local jobs. Whatever is loaded counts as read: only while it is seen. */
export const useJobApplicantsQuery = (jobId: number, isSeen: boolean) =>
  useInfiniteQuery({
    queryKey: queryKeys.informalApplications.forJob(jobId),
    queryFn: ({ pageParam, signal }) => informalApplicationsService.forJob(jobId, pageParam, signal),
    ...byPage,
    enabled: isSeen && isRecordId(jobId),
  });

export function useApplyToInformalJobMutation(jobId: number) {
  const refresh = useRefresh(queryKeys.informalApplications.all, queryKeys.informalJobs.all);
  return useMutation({
    mutationFn: ({ idempotencyKey, ...proposal }: Repeatable<ProposalInput>) =>
      informalApplicationsService.apply(jobId, proposal, idempotencyKey),
    // A refusal tells of the job too: it may have closed, or have had a proposal already. Nobody waits for either.
    onSettled: () => void refresh(),
  });
}
