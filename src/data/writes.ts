import { useQueryClient, type QueryKey } from '@tanstack/react-query';

import { refresh } from '@/core/query/refresh';

/** The input of a write that creates something: whoever tries again gives the same key, so that it lands once. */
export type Repeatable<Input> = Input & { idempotencyKey?: string };

/** Makes everything under the keys stale. Done when what of it is on screen has been fetched again. */
export function useRefresh(...keys: QueryKey[]) {
  const queryClient = useQueryClient();
  return () => Promise.all(keys.map((queryKey) => refresh(queryClient, queryKey)));
}
