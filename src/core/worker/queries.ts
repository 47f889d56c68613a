import { useQuery, useQueryClient, type QueryFunctionContext } from '@tanstack/react-query';

import { nullIfMissing } from '@/core/api/api-error';
import { queryKeys } from '@/core/query/query-keys';
import { readAnew } from '@/core/query/refresh';
import { retryUnlessSilent } from '@/core/query/retries';
import { useAuth } from '@/core/session/AuthProvider';
import type { InformalWorkerProfile } from './records';
import { informalWorkerService } from './service';

/** The signed-in person's own profile; null when they have none yet. */
export function useWorkerProfileQuery(enabled = true, { retryOnMount = true } = {}) {
  const { status } = useAuth();
  return useQuery({ ...ownProfile, enabled: enabled && status === 'signed-in', retryOnMount });
}

/** For a write that got no answer. */
export function useFreshWorkerProfile(): () => Promise<InformalWorkerProfile | null> {
  const queryClient = useQueryClient();
  return () => readAnew(queryClient, { ...ownProfile, retry: onceUnlessSilent });
}

const onceUnlessSilent = (failures: number, error: Error) =>
  failures < 1 && retryUnlessSilent(failures, error);

const ownProfile = {
  queryKey: queryKeys.worker.myProfile(),
  queryFn: ({ signal }: QueryFunctionContext) => informalWorkerService.myProfile(signal).catch(nullIfMissing),
  retry: retryUnlessSilent,
};
