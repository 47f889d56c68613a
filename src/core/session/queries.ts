import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { retryUnlessSilent } from '@/core/query/retries';
import { authService } from './auth-service';
import { useAuth } from './AuthProvider';

const FRESH_MS = 5 * 60_000;

export function useMeQuery() {
  const { status } = useAuth();
  return useQuery({
    queryKey: queryKeys.auth.me(),
    queryFn: ({ signal }) => authService.fetchMe(signal),
    enabled: status === 'signed-in',
    staleTime: FRESH_MS,
    retry: retryUnlessSilent,
    retryOnMount: false, // else each guard that appears after a failure has everybody wait once more
  });
}
