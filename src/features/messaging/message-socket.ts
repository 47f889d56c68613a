import { SOCKET_URL } from '@/core/api/config';

/** What the chat needs of a realtime connection. */
export interface MessageSocket {
  readonly connected: boolean;
  /** Whether it is connected or will go on trying by itself. */
  readonly active: boolean;
  connect: () => unknown;
  disconnect: () => unknown;
  on: (event: string, listener: (payload: any) => void) => unknown;
  off: () => unknown;
  emit: (event: string, payload: object) => unknown;
  /** Rejects when the connection ends before the answer comes. */
  emitWithAck: (event: string, payload: object) => Promise<any>;
}

/** Not yet connected. Each attempt to connect asks for the newest token. */
export async function createMessageSocket(getToken: () => string | undefined): Promise<MessageSocket> {
  const { io } = await import('@/platform/socket');
  return io(SOCKET_URL, {
    transports: ['websocket'],
    autoConnect: false,
    auth: (send) => send({ token: getToken() }),
  });
}
