import { focusManager } from '@tanstack/react-query';
import { useFocusEffect, useIsFocused } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';

import type { ThreadMessage } from '@/data/messages/thread';

import { isOpenThread, setOpenThread } from '@/features/notifications/push-device';
import { useMessageSocket } from './SocketProvider';

const TYPING_PAUSE_MS = 1200;

/** Tells the contact that one is writing, and that one has paused or left. */
export function useTypingReport(contactId: number) {
  const { setTyping } = useMessageSocket();
  const pauseRef = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = useEffectEvent(() => setTyping(contactId, false));
  useEffect(
    () => () => {
      clearTimeout(pauseRef.current);
      stop();
    },
    [],
  );
  return (isTyping: boolean) => {
    setTyping(contactId, isTyping);
    clearTimeout(pauseRef.current);
    pauseRef.current = setTimeout(() => setTyping(contactId, false), TYPING_PAUSE_MS);
  };
}

/** Messages count as read once somebody can see them: on the screen in front, in the app in front. */
export function useReadReceipt(contactId: number, messages: ThreadMessage[] | undefined) {
  const { connected, markRead } = useMessageSocket();
  const isInFront = useSyncExternalStore(focusManager.subscribe, () => focusManager.isFocused());
  const isSeen = useIsFocused() && isInFront;
  const markAllRead = useEffectEvent(() => markRead(contactId));
  useEffect(() => {
    if (isSeen && messages?.some(({ senderId, readAt }) => senderId === contactId && !readAt)) markAllRead();
  }, [isSeen, connected, contactId, messages]);
}

/** Pushes about the conversation in front are not shown. */
export function useOpenThread(contactId: number) {
  useFocusEffect(
    useCallback(() => {
      setOpenThread(contactId);
      return () => {
        // The next conversation may have come in front already.
        if (isOpenThread(contactId)) setOpenThread(null);
      };
    }, [contactId]),
  );
}
