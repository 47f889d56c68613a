import { useQueryClient, type QueryKey } from '@tanstack/react-query';

import { refresh } from '@/core/query/refresh';
import type { Creation } from '@/core/query/sendOnce';

export type Repeatable<Input> = Input & Creation;

/** Makes everything under the keys stale. Done when what of it is on screen has been fetched again. */
export function useRefresh(...keys: QueryKey[]) {
  const queryClient = useQueryClient();
  return () => Promise.all(keys.map((queryKey) => refresh(queryClient, queryKey)));
}

/** The same where people wait for it: whoever has a slow line goes on without. */
export function useBriefRefresh(...keys: QueryKey[]) {
  const refreshAll = useRefresh(...keys);
  return async () => {
    let timer: ReturnType<typeof setTimeout>;
    const patience = new Promise<void>((resolve) => (timer = setTimeout(resolve, PATIENCE_MS)));
    await Promise.race([refreshAll(), patience]).finally(() => clearTimeout(timer));
  };
}

const PATIENCE_MS = 8000;
