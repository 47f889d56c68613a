import { api } from '@/core/api/api';
import { dataOf, rowsOf, type Envelope } from '@/core/api/envelope';
import { withoutNulls } from '@/core/api/sent';
import { uploadImage } from '@/core/api/upload-image';

import type { Message, MessageContact, MessageType, SentContact } from './records';

/** A message as it is sent, over the socket too. */
export interface MessagePayload {
  clientId: string;
  recipientId: number;
  type: MessageType;
  content?: string;
  fileUrl?: string;
  bookingId: number | null;
}

export interface ThreadPage {
  /** Oldest first. */
  messages: Message[];
  /** Leads to the messages before these. */
  nextCursor: string | null;
}

export const messagesService = {
  contacts: (signal?: AbortSignal) =>
    api
      .get<Envelope<SentContact[]>>('messages/contacts', { signal })
      .then(({ data }) => rowsOf(data).map(wholeContact)),

  threadPage: async (
    contactId: number,
    cursor?: string | null,
    signal?: AbortSignal,
  ): Promise<ThreadPage> => {
    const { data, meta } = await api.post<Envelope<Message[], { meta?: { nextCursor?: string | null } }>>(
      'messages/get-messages',
      { user2Id: contactId, cursor: cursor || undefined },
      { signal },
    );
    return { messages: rowsOf(data), nextCursor: meta?.nextCursor ?? null };
  },

  /** Sent again, by whichever road, it is still stored once. */
  send: (payload: MessagePayload) =>
    api.post<Envelope<Message>>('messages', payload, { idempotencyKey: payload.clientId }).then(dataOf),

  /** What was sent and received after a message. */
  updates: (after: number, signal?: AbortSignal) =>
    api
      .get<Envelope<{ messages: Message[]; hasMore: boolean }>>('messages/updates', {
        query: { after },
        signal,
      })
      .then(dataOf)
      .then((sent) => ({ ...sent, messages: rowsOf(sent.messages) })),

  unreadCount: (signal?: AbortSignal) =>
    api.get<Envelope<number>>('messages/unread-count', { signal }).then(dataOf),

  uploadImage,
};

const wholeContact = (sent: SentContact): MessageContact => ({
  ...withoutNulls(sent),
  profile: { ...sent.profile, user: { ...sent.profile.user, name: sent.profile.user.name ?? '' } },
  unreadCount: sent.unreadCount ?? 0,
});
