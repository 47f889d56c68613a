import { z } from 'zod';
import type { Message, MessageContact, SentContact } from '@/data/messages/records';
import { nonEmpty } from '../non-empty';
import { Page, page } from '../page';
import { mustBeVerified, refuse } from '../refuse';
import { call } from '../route';
import type { Account } from '../tables/accounts';
import type { Locale } from '../texts';
import { instant, type World } from '../world';
import { isUnfinished, partiesOf } from './bookings';
import { ownImage, storeImage } from './files';
import { notify, readMessageNotice } from './notifications';
import { nameOf, photoOf } from './people';
import { localizedTitle } from './taxonomy';

export const messageBody = z.object({
  clientId: z.string().min(1).max(100),
  recipientId: z.int(),
  type: z.enum(['TEXT', 'IMAGE']),
  content: z.string().optional(),
  fileUrl: z.string().nullish(),
  bookingId: z.int().nullish(),
});

/**
 * Stores a message once, whichever road it comes and however often: `isNew` is false for a repeat. The
 * sender's other phones are told by who calls, as only the socket knows which connection it came from.
 */
export function sendMessage(world: World, user: Account, body: z.infer<typeof messageBody>) {
  const earlier = [...world.messages.values()].find(
    ({ senderId, clientId }) => senderId === user.id && clientId === body.clientId,
  );
  if (earlier) return { message: earlier, isNew: false };

  mustBeVerified(user);
  if (body.recipientId === user.id || !world.accounts.has(body.recipientId)) refuse(404, 'notFound');
  const { content = '' } = body;
  if (content.length > 2000 || (body.type === 'TEXT' && !content.trim())) refuse(422, 'messageLength');
  const booking = body.bookingId ? world.bookings.get(body.bookingId) : undefined;
  const between = booking ? Object.values(partiesOf(world, booking)) : [];
  if (body.bookingId && !(between.includes(user.id) && between.includes(body.recipientId))) {
    refuse(404, 'notFound');
  }

  const message: Message = {
    id: world.nextId(),
    clientId: body.clientId,
    senderId: user.id,
    recipientId: body.recipientId,
    type: body.type,
    content,
    fileUrl: body.type === 'IMAGE' ? ownImage(world, user, body.fileUrl ?? '') : null,
    bookingId: booking?.id ?? null,
    sentAt: instant(world),
    readAt: null,
  };
  world.messages.set(message.id, message);
  world.live.emit(message.recipientId, 'receiveMessage', message);
  const text = message.type === 'IMAGE' ? '📷' : message.content;
  notify(world, message.recipientId, 'message', user.id, { name: user.name, text });
  return { message, isNew: true };
}

/** Marks what a contact wrote to the user as read, and tells the contact. */
export function readMessages(world: World, userId: number, contactId: number) {
  const unread = between(world, userId, contactId).filter((message) => isUnreadBy(message, userId));
  if (unread.length === 0) return;
  const readAt = instant(world);
  for (const message of unread) message.readAt = readAt;
  readMessageNotice(world, userId, contactId);
  const messageIds = unread.map(({ id }) => id);
  world.live.emit(contactId, 'messagesRead', { byUserId: userId, messageIds, readAt });
}

const isUnreadBy = (message: Message, userId: number) => message.recipientId === userId && !message.readAt;

const isOf = (message: Message, userId: number) =>
  message.senderId === userId || message.recipientId === userId;

/** Oldest first. */
const between = (world: World, userId: number, contactId: number) =>
  [...world.messages.values()].filter(
    (message) => userId !== contactId && isOf(message, userId) && isOf(message, contactId),
  );

/** With whom somebody can talk, and since when: a booking or an application opens a conversation too. */
function contactsOf(world: World, userId: number) {
  const since = new Map<number, string>();
  const meet = (one: number, other: number, at: string) => {
    const contact = one === userId ? other : other === userId ? one : undefined;
    if (contact && at > (since.get(contact) ?? '')) since.set(contact, at);
  };
  for (const booking of world.bookings.values()) {
    const { employer, worker } = partiesOf(world, booking);
    meet(employer, worker, booking.statusHistory[0]!.timestamp);
  }
  for (const { jobId, userId: seeker, createdAt } of world.applications.values()) {
    meet(world.jobs.get(jobId)!.userId, seeker, createdAt);
  }
  const latest = new Map<number, Message>();
  for (const message of world.messages.values()) {
    if (!isOf(message, userId)) continue;
    latest.set(message.senderId === userId ? message.recipientId : message.senderId, message);
  }
  return [...new Set([...since.keys(), ...latest.keys()])].map((contactId) => ({
    contactId,
    lastMessage: latest.get(contactId),
    lastMessageAt: latest.get(contactId)?.sentAt ?? since.get(contactId)!,
  }));
}

/** The newest unfinished booking between two people, else the newest. */
function contextOf(
  world: World,
  userId: number,
  contactId: number,
  locale: Locale,
): MessageContact['context'] {
  const shared = [...world.bookings.values()].reverse().filter((booking) => {
    const parties = Object.values(partiesOf(world, booking));
    return parties.includes(userId) && parties.includes(contactId);
  });
  const booking = shared.find(isUnfinished) ?? shared[0];
  if (!booking) return null;
  return { type: 'BOOKING', id: booking.id, label: localizedTitle(world, booking.serviceLabel, locale) };
}

export const messageCalls = [
  call('GET messages/contacts', 'signed in', ({ world, user, locale }): SentContact[] =>
    contactsOf(world, user.id)
      .sort((a, b) => b.lastMessageAt.localeCompare(a.lastMessageAt))
      .map(({ contactId, lastMessage, lastMessageAt }) => ({
        profile: {
          user: { id: contactId, name: nameOf(world, contactId) },
          ...nonEmpty({ photo: photoOf(world, contactId) }),
        },
        lastMessageAt,
        ...nonEmpty({
          unreadCount:
            between(world, user.id, contactId).filter((message) => isUnreadBy(message, user.id)).length ||
            null,
          lastMessage,
          context: contextOf(world, user.id, contactId, locale),
        }),
      })),
  ),

  call(
    'POST messages/get-messages',
    'signed in',
    z.object({ user2Id: z.int(), cursor: z.string().nullish() }),
    ({ world, user, body }) => {
      const newestFirst = between(world, user.id, body.user2Id).reverse();
      const { data, meta } = page('E', { limit: 20, cursor: body.cursor }, newestFirst, (message) => message);
      return new Page(data.reverse(), meta);
    },
  ),

  call('POST messages', 'signed in', messageBody, ({ world, user, body }) => {
    const { message, isNew } = sendMessage(world, user, body);
    if (isNew) world.live.emit(user.id, 'receiveMessage', message);
    return message;
  }),

  call('GET messages/updates', 'signed in', ({ world, user, query }) => {
    const after = Number(query.after) || 0;
    const missed = [...world.messages.values()].filter(
      (message) => message.id > after && isOf(message, user.id),
    );
    return { messages: missed.slice(0, 50), hasMore: missed.length > 50 };
  }),

  call(
    'GET messages/unread-count',
    'signed in',
    ({ world, user }) =>
      [...world.messages.values()].filter((message) => isUnreadBy(message, user.id)).length,
  ),

  call('POST messages/upload-file', 'signed in', ({ world, user, file }) =>
    storeImage(world, user, file, 'file'),
  ),
];
