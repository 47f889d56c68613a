import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';

import { statisticsService } from './service';

const ONE_HOUR = 3_600_000;

export const usePlatformStatsQuery = () =>
  useQuery({
    queryKey: queryKeys.statistics.platform(),
    queryFn: ({ signal }) => statisticsService.platform(signal),
    staleTime: ONE_HOUR,
  });

export const usePublishedWorkerCountQuery = () =>
  useQuery({
    queryKey: queryKeys.statistics.workerCount(),
    queryFn: ({ signal }) => statisticsService.publishedWorkerCount(signal),
    staleTime: ONE_HOUR,
  });

export const useOpenGigCountQuery = () =>
  useQuery({
    queryKey: queryKeys.statistics.gigCount(),
    queryFn: ({ signal }) => statisticsService.openGigCount(signal),
    staleTime: ONE_HOUR,
  });

export const useProfessionalProfileCountQuery = () =>
  useQuery({
    queryKey: queryKeys.statistics.professionalCount(),
    queryFn: ({ signal }) => statisticsService.professionalProfileCount(signal),
    staleTime: ONE_HOUR,
  });
