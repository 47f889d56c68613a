import { useQuery, useQueryClient, type QueryFunctionContext } from '@tanstack/react-query';

import { nullIfMissing } from '@/core/api/api-error';
import { queryKeys } from '@/core/query/query-keys';
import { retryUnlessSilent } from '@/core/query/retries';
import { useAuth } from '@/core/session/AuthProvider';
import type { InformalWorkerProfile } from './records';
import { informalWorkerService } from './service';

/** The signed-in person's own profile; null when they have none yet. */
export function useWorkerProfileQuery(enabled = true, { retryOnMount = true } = {}) {
  const { status } = useAuth();
  return useQuery({ ...ownProfile, enabled: enabled && status === 'signed-in', retryOnMount });
}

/** Asks the server, whatever is cached or on its way: that may be older than the write that is looked up. */
export function useFreshWorkerProfile(): () => Promise<InformalWorkerProfile | null> {
  const queryClient = useQueryClient();
  return async () => {
    await queryClient.cancelQueries({ queryKey: ownProfile.queryKey });
    return queryClient.fetchQuery({ ...ownProfile, staleTime: 0, retry: onceUnlessSilent });
  };
}

const onceUnlessSilent = (failures: number, error: Error) =>
  failures < 1 && retryUnlessSilent(failures, error);

const ownProfile = {
  queryKey: queryKeys.worker.myProfile(),
  queryFn: ({ signal }: QueryFunctionContext) => informalWorkerService.myProfile(signal).catch(nullIfMissing),
  retry: retryUnlessSilent,
};
