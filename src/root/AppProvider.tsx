import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { QueryProvider } from '@/core/query/QueryProvider';
import { AuthProvider } from '@/core/session/AuthProvider';
import { clearDeviceState, deregisterThisDevice } from '@/features/notifications/push-device';
import { PushProvider } from '@/features/notifications/PushProvider';
import { SocketProvider } from '@/features/messaging/SocketProvider';
import { LocaleProvider } from '@/i18n/LocaleProvider';
import { KeyboardProvider } from '@/platform/keyboard';

import { LocaleAccountSync } from './LocaleAccountSync';

/** Every shared service, outermost first, around the screens. */
export const AppProvider = ({ children }: { children: ReactNode }) => (
  <KeyboardProvider>
    <SafeAreaProvider>
      <QueryProvider>
        <LocaleProvider>
          <AuthProvider deregisterDevice={deregisterThisDevice} clearDeviceState={clearDeviceState}>
            <LocaleAccountSync />
            <SocketProvider>
              <PushProvider>{children}</PushProvider>
            </SocketProvider>
          </AuthProvider>
        </LocaleProvider>
      </QueryProvider>
    </SafeAreaProvider>
  </KeyboardProvider>
);
