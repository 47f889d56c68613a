import { useQueryClient } from '@tanstack/react-query';
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { AppState } from 'react-native';

import { useSession } from '@/core/session/useSession';
import { invalidateForNotification } from '@/data/notifications/invalidate';
import { useUnreadNotificationsQuery } from '@/data/notifications/queries';
import { openSettings } from '@/platform/links';
import { loadNotifications, type Notifications } from '@/platform/notifications';

import { parsePushPayload } from './notification-targets';
import {
  readPushPermission,
  registerThisDevice,
  requestPushPermission,
  setAppBadge,
  shouldPresent,
  unavailable,
  type PushPermission,
} from './push-device';
import { TappedPushes } from './TappedPushes';

interface Push {
  permission: PushPermission;
  /** Asks the person, where the phone still lets us ask. */
  enable: () => Promise<PushPermission>;
  openSystemSettings: () => void;
}

const PushContext = createContext<Push | null>(null);

export function usePush(): Push {
  const push = use(PushContext);
  if (!push) throw new Error('usePush must be used inside PushProvider');
  return push;
}

/** Looks after pushes from the first sign-in on; before it, and in a browser, they are "unavailable". */
export function PushProvider({ children }: { children: ReactNode }) {
  const { isSignedIn, user } = useSession();
  const [notifications, setNotifications] = useState<Notifications | null>(null);
  const [permission, setPermission] = useState(unavailable);
  const owner = isSignedIn && permission.status === 'granted' ? user : undefined;

  useEffect(() => {
    if (isSignedIn) void loadNotifications().then(setNotifications);
  }, [isSignedIn]);

  useEffect(() => {
    if (!notifications) return;
    let isOver = false;
    const read = () => void readPushPermission().then((answer) => isOver || setPermission(answer));
    read();
    const appState = AppState.addEventListener('change', (state) => {
      if (state === 'active') read(); // perhaps back from the phone's settings
    });
    return () => {
      isOver = true;
      appState.remove();
    };
  }, [notifications]);

  usePushesInFront(notifications);
  useDeviceRegistration(notifications, owner?.contact_verified ? owner.id : undefined);
  useAppBadge(!!owner);

  const enable = async () => {
    const current = await readPushPermission();
    const isSettled = current.status === 'granted' || !current.canAskAgain;
    const answer = isSettled ? current : await requestPushPermission();
    setPermission(answer);
    return answer;
  };
  return (
    <PushContext value={{ permission, enable, openSystemSettings: () => void openSettings() }}>
      {notifications && <TappedPushes notifications={notifications} />}
      {children}
    </PushContext>
  );
}

/** What arrives while the app is open refreshes the screens, and is shown unless it is on screen already. */
function usePushesInFront(notifications: Notifications | null) {
  const queryClient = useQueryClient();
  useEffect(() => {
    if (!notifications) return;
    notifications.setNotificationHandler({
      handleNotification: async ({ request }) => {
        const isShown = shouldPresent(request.content.data);
        return {
          shouldShowBanner: isShown,
          shouldShowList: isShown,
          shouldPlaySound: isShown,
          shouldSetBadge: false,
        };
      },
    });
    const arrival = notifications.addNotificationReceivedListener(({ request }) =>
      invalidateForNotification(queryClient, parsePushPayload(request.content.data)?.target),
    );
    return () => {
      notifications.setNotificationHandler(null);
      arrival.remove();
    };
  }, [notifications, queryClient]);
}

/** Registers the phone for the person, and again whenever the push service gives it a new token. */
function useDeviceRegistration(notifications: Notifications | null, userId: number | undefined) {
  useEffect(() => {
    if (!notifications || !userId) return;
    let lastToken: string | null | undefined; // not known until the first registration has ended
    registerThisDevice(userId).then(
      (registration) => (lastToken = registration?.deviceToken ?? null),
      () => (lastToken = null), // the next start tries again
    );
    const change = notifications.addPushTokenListener(({ data }) => {
      const token = String(data);
      if (lastToken === undefined || lastToken === token) return;
      lastToken = token;
      void registerThisDevice(userId, token).catch(() => undefined);
    });
    return () => change.remove();
  }, [notifications, userId]);
}

function useAppBadge(isAllowed: boolean) {
  const { data: unread } = useUnreadNotificationsQuery(isAllowed);
  useEffect(() => {
    if (isAllowed && unread !== undefined) void setAppBadge(unread);
  }, [isAllowed, unread]);
}
