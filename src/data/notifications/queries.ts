import {
  queryOptions,
  useInfiniteQuery,
  useMutation,
  useQuery,
  useQueryClient,
  type InfiniteData,
  type QueryClient,
} from '@tanstack/react-query';

import { queryKeys } from '@/core/query/query-keys';
import { readAnew } from '@/core/query/refresh';
import { byCursor, type CursorPage } from '@/data/paging';
import { useRefresh } from '@/data/writes';

import type { Notification, NotificationPreferences } from './records';
import { notificationsService } from './service';

export const useNotificationsQuery = () =>
  useInfiniteQuery({
    queryKey: queryKeys.notifications.list(),
    queryFn: ({ pageParam, signal }) => notificationsService.list(pageParam, signal),
    ...byCursor,
  });

const unreadQuery = queryOptions({
  queryKey: queryKeys.notifications.unread(),
  queryFn: ({ signal }) => notificationsService.unreadCount(signal),
});

export const useUnreadNotificationsQuery = (enabled = true) => useQuery({ ...unreadQuery, enabled });

/**
 * For the start, while no connection tells of changes yet. What it returns says whether there was one: each adds an
 * unread notification, and to count them costs less than to load everything twice.
 */
export function watchNotices(queryClient: QueryClient): () => Promise<boolean> {
  const count = () => queryClient.fetchQuery({ ...unreadQuery, staleTime: 0 }).catch(() => NaN); // equals nothing
  const atStart = count();
  return async () => (await count()) !== (await atStart);
}

const preferencesQuery = queryOptions({
  queryKey: queryKeys.notifications.preferences(),
  queryFn: ({ signal }) => notificationsService.preferences(signal),
});

export const useNotificationPreferencesQuery = () => useQuery(preferencesQuery);

/** Shows it as read at once; whatever the server says, its state is fetched afterwards. */
export function useMarkNotificationReadMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (id: number) => notificationsService.markRead(id),
    networkMode: 'online', // what was read without a connection is told later
    onMutate: async (id) => {
      await queryClient.cancelQueries({ queryKey: queryKeys.notifications.list() });
      queryClient.setQueryData<CachedList>(
        queryKeys.notifications.list(),
        readWhere((notification) => notification.id === id),
      );
    },
    onSettled: useRefresh(queryKeys.notifications.list(), queryKeys.notifications.unread()),
  });
}

export function useMarkAllNotificationsReadMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: () => notificationsService.markAllRead(),
    networkMode: 'online',
    onMutate: async () => {
      await queryClient.cancelQueries({ queryKey: queryKeys.notifications.all });
      queryClient.setQueryData<CachedList>(
        queryKeys.notifications.list(),
        readWhere(() => true),
      );
      queryClient.setQueryData(queryKeys.notifications.unread(), 0);
    },
    onSettled: useRefresh(queryKeys.notifications.list(), queryKeys.notifications.unread()),
  });
}

type CachedList = InfiniteData<CursorPage<Notification>>;

const readWhere = (isMeant: (notification: Notification) => boolean) => (list?: CachedList) =>
  list && {
    ...list,
    pages: list.pages.map((page) => ({
      ...page,
      items: page.items.map((item) => (isMeant(item) ? { ...item, isRead: true } : item)),
    })),
  };

/** What it changes is changed in the cache, too; several may be on their way at once, each with its own members. */
export function useUpdateNotificationPreferencesMutation() {
  const queryClient = useQueryClient();
  const { queryKey } = preferencesQuery;
  return useMutation({
    mutationFn: (changes: Partial<NotificationPreferences>) =>
      notificationsService.updatePreferences(changes),
    onMutate: () => queryClient.getQueryData(queryKey),
    onSuccess: (saved, changes, before) => {
      // The whole answer, unless another one has come meanwhile, which may be newer.
      queryClient.setQueryData(
        queryKey,
        (now) => now && { ...now, ...changes, ...(now === before && saved) },
      );
      // What is being read may be older.
      void queryClient.invalidateQueries({ queryKey, fetchStatus: 'fetching' });
    },
  });
}

/** For a write that got no answer. */
export function useFreshNotificationPreferences(): () => Promise<NotificationPreferences> {
  const queryClient = useQueryClient();
  return () => readAnew(queryClient, preferencesQuery);
}
