import { SOCKET_URL } from '@/core/api/config';
import type { Manager } from '@/platform/socket';

/** What the chat needs of a realtime connection. */
export interface MessageSocket {
  readonly connected: boolean;
  /** Whether it is connected or will go on trying by itself. */
  readonly active: boolean;
  /** How long it waits before it tries again. */
  readonly io: { reconnectionDelay: () => number };
  connect: () => unknown;
  disconnect: () => unknown;
  on: (event: string, listener: (payload: any) => void) => unknown;
  off: () => unknown;
  emit: (event: string, payload: object) => unknown;
  /** Rejects when the connection ends before the answer comes. */
  emitWithAck: (event: string, payload: object) => Promise<any>;
}

/** Not yet connected. Each attempt to connect asks for the newest token. */
export async function createMessageSocket(
  getToken: () => string | undefined,
  pauses = PAUSES_MS,
): Promise<MessageSocket> {
  const { io } = await import('@/platform/socket');
  const socket = io(SOCKET_URL, {
    transports: ['websocket'],
    autoConnect: false,
    auth: (send) => send({ token: getToken() }),
  });
  slowDown(socket.io, pauses);
  return socket;
}

/**
 * The client library forgets how often it has tried as soon as it is let in. Where each connection ends at once, it
 * would go on every second, on data that people pay for: so each of these doubles the next pause.
 */
function slowDown(manager: Manager, { shortest, longest }: typeof PAUSES_MS) {
  let openedAt: number | undefined;
  const pauseFor = (ms: number) => {
    manager.reconnectionDelay(ms);
    manager.reconnectionDelayMax(Math.max(ms, LONGEST_UNREACHABLE_MS));
  };
  pauseFor(shortest);
  manager.on('open', () => (openedAt = Date.now()));
  manager.on('close', () => {
    if (openedAt === undefined) return;
    const hasLasted = Date.now() - openedAt > LASTING_MS;
    pauseFor(hasLasted ? shortest : Math.min(2 * manager.reconnectionDelay(), longest));
    openedAt = undefined;
  });
}

const PAUSES_MS = { shortest: 1000, longest: 60_000 };
/** Lines that merely break often shouldn't be slowed down. */
const LASTING_MS = 1000;
/** Between two attempts while nobody answers at all. */
const LONGEST_UNREACHABLE_MS = 5000;
