import type { Query, QueryClient, QueryKey } from '@tanstack/react-query';

/**
 * Makes everything under the key stale. Done when what of it is on screen has been fetched again. What is just being
 * loaded for the first time is fetched twice: the answer on its way may be older than the change.
 */
export async function refresh(queryClient: QueryClient, queryKey: QueryKey) {
  const loading = queryClient.getQueryCache().findAll({ queryKey, predicate: isLoading });
  await queryClient.invalidateQueries({ queryKey });
  if (loading.length)
    await queryClient.invalidateQueries({ queryKey, predicate: (query) => loading.includes(query) });
}

const isLoading = ({ state }: Query) => state.data === undefined && state.fetchStatus === 'fetching';
