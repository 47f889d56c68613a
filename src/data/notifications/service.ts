import { api } from '@/core/api/api';
import { dataOf, rowsOf, type Envelope } from '@/core/api/envelope';
import { withoutNulls } from '@/core/api/sent';
import type { CursorPage } from '@/data/paging';

import type { Notification, NotificationPreferences, SentPreferences } from './records';

/** A phone that is to get pushes. */
interface PushDeviceInput {
  token: string;
  platform: 'ANDROID';
  /** The relay that gave the token. */
  provider: string;
  projectId: string;
  deviceLabel?: string;
  appVersion?: string;
}

type ListReply = Partial<Envelope<Notification[], { meta: { nextCursor?: string | null } }>>;

export const notificationsService = {
  list: async (cursor?: string | null, signal?: AbortSignal): Promise<CursorPage<Notification>> => {
    const query = { limit: 20, unreadOnly: false, cursor };
    const { data, meta } = await api.get<ListReply>('notifications', { query, signal });
    return { items: rowsOf(data), nextCursor: meta?.nextCursor ?? null };
  },

  unreadCount: (signal?: AbortSignal) =>
    api
      .get<Partial<Envelope<number>>>('notifications/unread-count', { signal })
      .then(({ data }) => data ?? 0),

  markRead: (id: number) => api.put(`notifications/${id}/mark-as-read`),

  markAllRead: () => api.put('notifications/mark-all-as-read'),

  preferences: (signal?: AbortSignal) =>
    api.get<Envelope<SentPreferences>>('notifications/preferences', { signal }).then(dataOf).then(whole),

  /** What is left out stays as it is. Resolves to the whole, or to null when the server doesn't tell it. */
  updatePreferences: (changes: Partial<NotificationPreferences>): Promise<NotificationPreferences | null> =>
    api
      .put<Partial<Envelope<SentPreferences>> | undefined>('notifications/preferences', changes)
      .then((reply) => (reply?.data ? whole(reply.data) : null)),

  registerDevice: (device: PushDeviceInput) =>
    api.post<Envelope<{ id: string }>>('notifications/devices', device).then(dataOf),

  deregisterDevice: (id: string) => api.delete(`notifications/devices/${encodeURIComponent(id)}`),
};

const whole = (sent: SentPreferences): NotificationPreferences => ({
  ...withoutNulls(sent),
  quietHoursStart: sent.quietHoursStart ?? null,
  quietHoursEnd: sent.quietHoursEnd ?? null,
});
