import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { refresh } from '@/core/query/refresh';
import { localWork } from '@/data/writes';

import type { NotificationTargetType } from './records';

const applicationState = [queryKeys.applications.all, queryKeys.interviews.all, queryKeys.dashboard.all];

const staleBeside = new Map<string | undefined, QueryKey[]>([
  // A review changes the worker's own rating.
  ['BOOKING', [...localWork, queryKeys.worker.myProfile()]],
  ['LOCAL_JOB', localWork],
  ['APPLICATION', applicationState],
  ['INTERVIEW', applicationState],
  ['WORKER_VERIFICATION', [queryKeys.worker.myProfile()]],
] satisfies [NotificationTargetType, QueryKey[]][]);

/** The server has told of a change: what it touches is fetched again where it is on screen. */
export function invalidateForNotification(queryClient: QueryClient, target?: { type: string } | null) {
  invalidate(queryClient, [
    queryKeys.notifications.list(),
    queryKeys.notifications.unread(),
    ...(staleBeside.get(target?.type) ?? []),
  ]);
}

/** After a gap in the connection: nobody knows what was told meanwhile. */
export const invalidateForAnyNotification = (queryClient: QueryClient) =>
  invalidate(queryClient, [queryKeys.notifications.all, ...new Set([...staleBeside.values()].flat())]);

export const invalidateApplicationState = (queryClient: QueryClient) =>
  invalidate(queryClient, applicationState);

function invalidate(queryClient: QueryClient, keys: QueryKey[]) {
  for (const queryKey of keys) void refresh(queryClient, queryKey);
}
