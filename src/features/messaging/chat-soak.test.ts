import { QueryClient, QueryObserver } from '@tanstack/react-query';
import type { Socket } from 'socket.io-client';

import { queryKeys } from '@/core/query/query-keys';
import type { Message } from '@/data/messages/records';
import { withNewestPage, type ThreadMessage } from '@/data/messages/thread';
import { withBackend } from '../../../test/with-backend';

const mockDisk = new Map<string, string>();
jest.mock('@/platform/files', () => ({
  readText: async (name: string) => mockDisk.get(name) ?? null,
  writeText: async (name: string, text: string) => void mockDisk.set(name, text),
  deleteFile: async (name: string) => void mockDisk.delete(name),
}));

const MESSAGES_EACH_WAY = Number(process.env.SOAK_MESSAGES) || 300;
const SEED = Number(process.env.SOAK_SEED) || 20_270_101;
const [ALICE, JEAN] = [1, 2];
const backend = withBackend();
const chats: { stop: () => void }[] = [];
afterAll(() => chats.forEach((chat) => chat.stop()));

test(
  'two people on a bad network get every message once, in the order of writing',
  async () => {
    const phones = [await phone(ALICE, JEAN), await phone(JEAN, ALICE)];
    await Promise.all(phones.map((each) => each.talk()));
    await backend.clearFaults();
    do {
      await cut(true);
      await cut(false);
      await sleep(100);
    } while (mockDisk.size > 0);

    const said = await everythingSaid();
    const contents = said.map(({ content }) => content);
    for (const { written, thread } of phones) {
      expect(contents.filter((content) => written.includes(content))).toEqual(written);
      const latest = () => idsOf(said).slice(-thread().length);
      // What was missed last may still be on its way.
      for (let turn = 0; turn < 50 && `${idsOf(thread())}` !== `${latest()}`; turn++) await sleep(100);
      expect(thread().length).toBeGreaterThan(20);
      expect(idsOf(thread())).toEqual(latest());
    }
  },
  30_000 + MESSAGES_EACH_WAY * 100,
);

/** Somebody's phone, with the whole app for itself, as each app knows one session only. */
async function phone(userId: number, contactId: number) {
  const app = {} as typeof import('./chat') &
    typeof import('./message-socket') &
    typeof import('@/core/api/token-record') &
    typeof import('@/data/messages/service');
  jest.isolateModules(() => {
    Object.assign(app, require('./chat'), require('./message-socket'));
    Object.assign(app, require('@/core/api/token-record'), require('@/data/messages/service'));
  });
  app.setSession(app.sessionFromTokens(await backend.signIn(userId)));

  const happens = chance(SEED + userId);
  const queryClient = new QueryClient();
  const key = queryKeys.messages.thread(contactId);
  const thread = () => queryClient.getQueryData<ThreadMessage[]>(key) ?? [];
  const openScreen = new QueryObserver(queryClient, {
    queryKey: key,
    queryFn: async () => {
      const { messages } = await app.messagesService.threadPage(contactId);
      return withNewestPage(thread(), messages);
    },
  });
  openScreen.subscribe(() => undefined);

  const createSocket: typeof app.createMessageSocket = async (getToken) => {
    const pauses = { shortest: 20, longest: 20 };
    const socket = (await app.createMessageSocket(getToken, pauses)) as Socket;
    const { emitWithAck } = socket;
    socket.emitWithAck = (...sent) => {
      const answer = emitWithAck.apply(socket, sent);
      answer.catch(() => undefined);
      return happens(0.05) ? new Promise(() => undefined) : answer;
    };
    return socket;
  };
  const chat = app.startChat({
    userId,
    queryClient,
    createSocket,
    onChange: () => undefined,
    ackTimeoutMs: 50,
  });
  chats.push(chat);
  const written: string[] = [];

  return {
    written,
    thread,
    async talk() {
      for (let index = 1; index <= MESSAGES_EACH_WAY; index++) {
        if (happens(0.05)) await cut(true, userId);
        if (happens(0.2)) await cut(false, userId);
        const action = happens(0.5) ? 'swallow' : 'drop';
        if (happens(0.05)) await backend.setFault({ match: 'POST messages', action, times: 1 });
        written.push(`${userId}-${index}`);
        await chat.sendText(contactId, written.at(-1)!, null);
        await sleep(happens(0.1) ? 20 : 1);
      }
    },
  };
}

/** What the two ever wrote, oldest first, as the server has it. */
async function everythingSaid() {
  const { access_token: token } = await backend.signIn(ALICE);
  const said: Message[] = [];
  for (let cursor; cursor !== null;) {
    const { reply }: { reply: any } = await backend.call('POST messages/get-messages', {
      token,
      body: { user2Id: JEAN, cursor },
    });
    said.unshift(...reply.data);
    cursor = reply.meta.nextCursor;
  }
  return said;
}

const idsOf = (messages: Message[]) => messages.map(({ id }) => id).sort((a, b) => a - b);
/** Ends the connections of one person or of everybody, and refuses new ones until it is undone. */
const cut = (isCut: boolean, userId?: number) => backend.desk('sockets', { userId, cut: isCut });
const sleep = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** The same yes and no for the same seed. */
function chance(seed: number) {
  return (probability: number) => {
    seed = (seed * 48_271) % 2_147_483_647;
    return seed / 2_147_483_647 < probability;
  };
}
