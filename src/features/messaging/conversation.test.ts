import type { MessageContact } from '@/data/messages/records';
import { t } from '@/i18n/t';
import { contact, message } from '../../../test/records';

import { describe as described, findConversations } from './conversation';

const alice = 1;
const person = (id: number, name: string, changes: Partial<MessageContact> = {}) =>
  contact({ profile: { user: { id, name }, photo: null }, unreadCount: 0, context: null, ...changes });

test.each([
  [{ lastMessage: undefined }, { preview: 'Start the conversation', outgoing: false, read: false }],
  [
    { lastMessage: message({ senderId: alice, content: ' On my way ' }) },
    { preview: 'On my way', outgoing: true },
  ],
  [{ lastMessage: message({ type: 'IMAGE', content: 'The sink' }) }, { preview: 'Photo' }],
  [
    { lastMessage: message({ content: '  ', readAt: '2025-03-10T08:00:00.000Z' }) },
    { preview: 'Start the conversation', read: true },
  ],
  [{ profile: { user: { id: 9, name: '' }, photo: null } }, { name: 'NorvElith user' }],
  [
    { context: { type: 'BOOKING' as const, id: 50, label: 'Leak repair' } },
    { context: 'Booking · Leak repair' },
  ],
])('a conversation with %j shows %j', (changes, shown) => {
  expect(described(contact(changes), alice, t)).toMatchObject(shown);
});

test.each([
  ['all', '', ['Jean Habimana', 'Émile Nkusi', '']],
  ['all', '   ', ['Jean Habimana', 'Émile Nkusi', '']],
  ['all', ' ÉMI', ['Émile Nkusi']],
  ['unread', '', ['Émile Nkusi']],
  ['bookings', '', ['Jean Habimana']],
  ['bookings', 'émile', []],
] as const)('the filter "%s" and the search "%s" find %j', (filter, search, names) => {
  const contacts = [
    person(2, 'Jean Habimana', { context: { type: 'BOOKING', id: 50, label: 'Leak repair' } }),
    person(3, 'Émile Nkusi', { unreadCount: 2 }),
    person(4, ''),
  ];
  expect(findConversations(contacts, filter, search).map(({ profile }) => profile.user.name)).toEqual(names);
});
