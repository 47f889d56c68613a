import { onlineManager } from '@tanstack/react-query';
import { useSyncExternalStore } from 'react';

/** Whether requests go out or are held: the state that the query cache itself goes by. */
export function useNetworkStatus() {
  const isOnline = useSyncExternalStore(subscribe, isOnlineNow);
  return { isOnline, isOffline: !isOnline };
}

const subscribe = (onChange: () => void) => onlineManager.subscribe(onChange);
const isOnlineNow = () => onlineManager.isOnline();
