import { createContext, use, type ReactNode } from 'react';

import type { UploadFile } from '@/platform/upload-file';

export interface MessageSocket {
  connected: boolean;
  isTyping: (userId: number) => boolean;
  markRead: (contactId: number) => void;
  retryMessage: (clientId: string) => void;
  /** Both resolve with the message's client id once it is kept on this phone. */
  sendImage: (recipientId: number, file: UploadFile, bookingId: number | null) => Promise<string>;
  sendText: (recipientId: number, text: string, bookingId: number | null) => Promise<string>;
  setTyping: (recipientId: number, isTyping: boolean) => void;
}

const MessageSocketContext = createContext<MessageSocket | null>(null);

export function useMessageSocket(): MessageSocket {
  const socket = use(MessageSocketContext);
  if (!socket) throw new Error('useMessageSocket must be used inside SocketProvider');
  return socket;
}

export const SocketProvider = ({ children }: { children: ReactNode }) => (
  <MessageSocketContext value={signedOut}>{children}</MessageSocketContext>
);

const refuse = () => Promise.reject(new Error('You must be signed in to send messages.'));
const signedOut: MessageSocket = {
  connected: false,
  isTyping: () => false,
  markRead: () => undefined,
  retryMessage: () => undefined,
  sendImage: refuse,
  sendText: refuse,
  setTyping: () => undefined,
};
