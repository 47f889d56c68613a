import { io, type Socket } from 'socket.io-client';
import type { Message } from '@/data/messages/records';
import { withBackend } from '../test/with-backend';

const backend = withBackend();
beforeEach(() => backend.desk('reset'));
const sockets: Socket[] = [];
afterEach(() => sockets.splice(0).forEach((socket) => socket.disconnect()));

const [ALICE, JEAN] = [1, 2];

/** A phone that somebody is signed in on, and what it hears. */
async function phone(person: number) {
  const { access_token: token } = await backend.signIn(person);
  const socket = io(backend.url, { transports: ['websocket'], auth: { token }, reconnectionDelay: 20 });
  sockets.push(socket);
  const heard: [event: string, payload: any][] = [];
  socket.onAny((event, payload) => heard.push([event, payload]));
  await new Promise((resolve) => socket.once('connect', () => resolve(undefined)));
  const send = (members: object): Promise<{ ok: boolean; message: Message; error: string }> =>
    socket.emitWithAck('sendMessage', { type: 'TEXT', bookingId: null, ...members });
  const all = (event: string) => heard.filter(([name]) => name === event).map(([, payload]) => payload);
  return { token, socket, send, all };
}

/** Until everything that was said before has arrived. */
const settled = (socket: Socket) => socket.emitWithAck('sendMessage', {});

test('a message is stored and told once, whichever road it comes and however often', async () => {
  const [alice, tablet, jean] = [await phone(ALICE), await phone(ALICE), await phone(JEAN)];
  const message = { clientId: 'a1', recipientId: JEAN, content: ' Muraho! ' };
  const { ok, message: stored } = await alice.send(message);
  expect({ ok, stored }).toMatchObject({ ok: true, stored: { ...message, senderId: ALICE, readAt: null } });
  expect((await alice.send(message)).message).toEqual(stored);
  const again = await backend.call('POST messages', {
    token: alice.token,
    body: { ...message, type: 'TEXT' },
  });
  expect(again.data).toEqual(stored);

  for (const { socket } of [alice, tablet, jean]) await settled(socket);
  expect(jean.all('receiveMessage')).toEqual([stored]);
  expect(tablet.all('receiveMessage')).toEqual([stored]);
  expect(alice.all('receiveMessage')).toEqual([]);
  expect(jean.all('notification')).toEqual([{ targetType: 'MESSAGE_THREAD', targetId: ALICE }]);

  jean.socket.emit('markMessagesRead', { contactId: ALICE });
  await settled(jean.socket);
  await settled(alice.socket);
  const [read] = alice.all('messagesRead');
  expect(read).toMatchObject({ byUserId: JEAN, readAt: expect.any(String) });
  expect(read.messageIds).toContain(stored.id);
});

test.each([
  ['to oneself', { recipientId: ALICE }],
  ['to nobody', { recipientId: 99 }],
  ['of blanks', { content: '  ' }],
  ['that is too long', { content: 'a'.repeat(2001) }],
  ['with somebody else’s picture', { type: 'IMAGE', fileUrl: `${backend.url}/files/jean.jpg` }],
  ['about a booking of others', { bookingId: 1 }],
])('a message %s is refused with a sentence', async (_what, members) => {
  const alice = await phone(ALICE);
  const answer = await alice.send({ clientId: 'a1', recipientId: JEAN, content: 'Hello', ...members });
  expect(answer).toEqual({ ok: false, error: expect.stringMatching(/^[A-Z].+\.$/) });
});

test('a thread comes newest page first, each page oldest message first', async () => {
  const { access_token: token } = await backend.signIn(ALICE);
  const page = (cursor?: string) =>
    backend.call('POST messages/get-messages', { token, body: { user2Id: JEAN, cursor } });
  const ids: number[][] = [];
  for (let cursor; cursor !== null;) {
    const { data, reply } = await page(cursor);
    ids.unshift(data.map(({ id }: Message) => id));
    cursor = reply.meta.nextCursor;
  }
  expect(ids.map(({ length }) => length)).toEqual([5, 20, 20]);
  expect(ids.flat()).toEqual(ids.flat().toSorted((a, b) => a - b));
  const { data } = await backend.call(`GET messages/updates?after=${ids.flat().at(-3)}`, { token });
  expect(data.messages.map(({ id }: Message) => id)).toEqual(expect.arrayContaining(ids.flat().slice(-2)));
});

test('typing ends with the connection', async () => {
  const [alice, jean] = [await phone(ALICE), await phone(JEAN)];
  alice.socket.emit('typing', { recipientId: JEAN, isTyping: true });
  await settled(alice.socket);
  const ended = new Promise((resolve) => jean.socket.on('contactTyping', resolve));
  alice.socket.disconnect();
  expect(await ended).toEqual({ userId: ALICE, isTyping: false });
});

test('a cut connection comes back by itself, one without a session does not', async () => {
  const alice = await phone(ALICE);
  const lost = new Promise((resolve) => alice.socket.once('disconnect', resolve));
  await backend.desk('sockets', { userId: ALICE, cut: true });
  await lost;
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(alice.socket.connected).toBe(false);
  const back = new Promise((resolve) => alice.socket.once('connect', () => resolve(undefined)));
  await backend.desk('sockets', { cut: false, userId: ALICE });
  await back;

  const refused = new Promise<Error>((resolve) => alice.socket.once('connect_error', resolve));
  const ended = new Promise((resolve) => alice.socket.once('disconnect', resolve));
  await backend.desk('sessions', { userId: ALICE, action: 'revoke' });
  expect(await ended).toBe('io server disconnect');
  alice.socket.connect();
  expect((await refused).message).toBe('UNAUTHORIZED');
});
