import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { useAuth } from '@/core/session/AuthProvider';

import { dashboardService } from './service';

export function useJobSeekerDashboardQuery(enabled = true) {
  const { status } = useAuth();
  return useQuery({
    queryKey: queryKeys.dashboard.jobSeeker(),
    queryFn: ({ signal }) => dashboardService.jobSeekerStats(signal),
    enabled: enabled && status === 'signed-in',
  });
}

export function useInformalWorkerDashboardQuery(enabled = true) {
  const { status } = useAuth();
  return useQuery({
    queryKey: queryKeys.dashboard.informalWorker(),
    queryFn: ({ signal }) => dashboardService.informalWorkerStats(signal),
    enabled: enabled && status === 'signed-in',
  });
}
