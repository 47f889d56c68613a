import { useQueryClient } from '@tanstack/react-query';
import { createContext, use, useEffect, useRef, useState, useSyncExternalStore, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { networkFailure } from '@/core/api/api-error';
import { currentSignIn, getSession, subscribeToSession } from '@/core/api/token-record';
import { useSession } from '@/core/session/useSession';
import type { UploadFile } from '@/platform/upload-file';

import { offline, startChat, type Chat } from './chat';
import { createMessageSocket } from './message-socket';

interface MessageSocketContext {
  connected: boolean;
  isTyping: (userId: number) => boolean;
  markRead: (contactId: number) => void;
  retryMessage: (clientId: string) => void;
  /** Both resolve with the message's client id once it is kept on this phone; when they fail, it isn't. */
  sendImage: (recipientId: number, file: UploadFile, bookingId: number | null) => Promise<string>;
  sendText: (recipientId: number, text: string, bookingId: number | null) => Promise<string>;
  setTyping: (recipientId: number, isTyping: boolean) => void;
}

const SocketContext = createContext<MessageSocketContext | null>(null);

export function useMessageSocket(): MessageSocketContext {
  const socket = use(SocketContext);
  if (!socket) throw new Error('useMessageSocket must be used inside SocketProvider');
  return socket;
}

/** Connects the chat of whoever is signed in to the screens. */
export function SocketProvider({ children }: { children: ReactNode }) {
  const queryClient = useQueryClient();
  const { isSignedIn, user } = useSession();
  const signIn = useSyncExternalStore(subscribeToSession, currentSignIn);
  // The phone itself knows who that is: on a slow line the account takes its time, and people write at once.
  const storedId = useSyncExternalStore(subscribeToSession, () => getSession()?.userId);
  const userId = isSignedIn ? (storedId ?? user?.id) : undefined;
  const chatRef = useRef<Chat>(null);
  const [{ connected, typing }, setState] = useState(offline);

  useEffect(() => {
    if (!userId || !getSession()) return;
    const chat = startChat({ userId, queryClient, createSocket: createMessageSocket, onChange: setState });
    chatRef.current = chat;
    const appState = AppState.addEventListener('change', (now) => {
      if (now === 'active') chat.resume();
    });
    return () => {
      chatRef.current = null;
      appState.remove();
      chat.stop();
    };
  }, [userId, signIn, queryClient]);

  const chatOfOwner = () => {
    if (chatRef.current) return chatRef.current;
    // Opened without a connection, the phone doesn't know yet whose messages these are.
    throw isSignedIn ? networkFailure() : new Error('You must be signed in to send messages.');
  };
  const value: MessageSocketContext = {
    connected,
    isTyping: (contactId) => typing.includes(contactId),
    markRead: (contactId) => chatRef.current?.markRead(contactId),
    retryMessage: (clientId) => chatRef.current?.retryMessage(clientId),
    sendImage: async (...message) => chatOfOwner().sendImage(...message),
    sendText: async (...message) => chatOfOwner().sendText(...message),
    setTyping: (...report) => chatRef.current?.setTyping(...report),
  };
  return <SocketContext value={value}>{children}</SocketContext>;
}
