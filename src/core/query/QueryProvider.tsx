import { focusManager, onlineManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { type ReactNode, useEffect, useState } from 'react';
import { AppState } from 'react-native';

import { isServerReachable } from '@/core/api/is-server-reachable';
import { watchNetworkState } from '@/platform/network-state';

import { watchForServer } from './watchForServer';

const FRESH_MS = 30_000;
const UNUSED_MS = 600_000;
const QUERY_RETRIES = 2;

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
        retry: (failures, error) => failures < QUERY_RETRIES && !isRefusal(error),
      },
      mutations: { retry: false },
    },
  });

/** The server understood and said no: asking again gives the same answer. */
function isRefusal(error: unknown): boolean {
  const { status } = Object(error);
  return status >= 400 && status < 500;
}
