import { useRefreshOnReturn } from '@/core/query/useRefreshOnReturn';

interface TabQuery {
  isError: boolean;
  error: unknown;
  isRefetching: boolean;
  isStale: boolean;
  refetch: (options?: { cancelRefetch?: boolean }) => unknown;
}

/** The queries of a tab as one. */
export function useHomeQueries(queries: readonly TabQuery[]) {
  useRefreshOnReturn(queries);
  return {
    /** The first failure in the order of the queries. */
    failed: queries.find(({ isError }) => isError),
    isRefreshing: queries.some(({ isRefetching }) => isRefetching),
    refresh: () => queries.forEach(({ refetch }) => void refetch()),
  };
}

/** The rows of all loaded pages; nothing before the first has come. */
export const itemsOf = <Row>({ data }: { data?: { pages: { items: Row[] }[] } }): Row[] | undefined =>
  data?.pages.flatMap(({ items }) => items);
