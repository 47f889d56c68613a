import { useQuery } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';

import { exploreService } from './service';

export const useExplorePeopleQuery = () =>
  useQuery({
    queryKey: queryKeys.explore.people(),
    queryFn: ({ signal }) => exploreService.people(signal),
    staleTime: 5 * 60_000,
  });
