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

export const useNotificationPreferencesQuery = () =>
  useQuery({
    queryKey: queryKeys.notifications.preferences(),
    queryFn: ({ signal }) => notificationsService.preferences(signal),
  });

/** Shows it as read at once; whatever the server says, its state is fetched afterwards. */
export function useMarkNotificationReadMutation() {
  const queryClient = useQueryClient();
  return useMutation({
    mutationFn: (id: number) => notificationsService.markRead(id),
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

const SAVING_PREFERENCES = ['save-notification-preferences'];

/** Shows the changes at once, and takes them back when the server refuses them. */
export function useUpdateNotificationPreferencesMutation() {
  const queryClient = useQueryClient();
  const queryKey = queryKeys.notifications.preferences();
  /** An answer knows nothing of the switches pressed after its own: the last one shows them all. */
  const isLast = () => queryClient.isMutating({ mutationKey: SAVING_PREFERENCES }) === 1;
  return useMutation({
    mutationKey: SAVING_PREFERENCES,
    scope: { id: 'notification-preferences' }, // sent in the order of the presses
    mutationFn: (changes: Partial<NotificationPreferences>) =>
      notificationsService.updatePreferences(changes),
    onMutate: async (changes) => {
      await queryClient.cancelQueries({ queryKey });
      const previous = queryClient.getQueryData<NotificationPreferences>(queryKey);
      if (previous) queryClient.setQueryData(queryKey, { ...previous, ...changes });
      return previous;
    },
    onSuccess: (saved) => {
      if (saved && isLast()) queryClient.setQueryData(queryKey, saved);
    },
    onError: (_error, changes, previous) => {
      const names = Object.keys(changes) as (keyof NotificationPreferences)[];
      const before = previous && Object.fromEntries(names.map((name) => [name, previous[name]]));
      queryClient.setQueryData<NotificationPreferences>(queryKey, (now) => now && { ...now, ...before });
      if (isLast()) void queryClient.invalidateQueries({ queryKey });
    },
  });
}
