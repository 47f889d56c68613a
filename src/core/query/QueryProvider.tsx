import { focusManager, onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isServerReachable } from '@/core/api/is-server-reachable';
import { watchNetworkState } from '@/platform/network-state';

import { retryRead } from './retries';
import { watchForServer } from './watchForServer';

const FRESH_MS = 30_000;
const UNUSED_MS = 600_000;

/** The one store of server data. It rests while the app is in the background or without a connection. */
export function QueryProvider({ children }: { children: ReactNode }) {
  const [client] = useState(createQueryClient);

  useEffect(() => {
    const appState = AppState.addEventListener('change', (state) => {
      focusManager.setFocused(state === 'active');
      // After a sleep the phone may go on saying that it is offline: the server knows better.
      if (state === 'active' && !onlineManager.isOnline())
        void isServerReachable().then((isThere) => isThere && onlineManager.setOnline(true));
    });
    onlineManager.setEventListener((setOnline) => watchNetworkState(setOnline));
    return () => appState.remove();
  }, []);
  useEffect(() => watchForServer(client), [client]);

  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

const createQueryClient = () =>
  new QueryClient({
    defaultOptions: {
      queries: {
        staleTime: FRESH_MS,
        gcTime: UNUSED_MS,
        retry: retryRead,
      },
      // What waits for a connection waits in front of the cache, where it can be taken back: see `createWay`.
      mutations: { retry: false, networkMode: 'always' },
    },
  });
