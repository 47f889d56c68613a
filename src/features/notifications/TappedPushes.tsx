import { usePathname, useSegments } from 'expo-router';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useSession } from '@/core/session/useSession';
import { useMarkNotificationReadMutation } from '@/data/notifications/queries';
import type { Notifications } from '@/platform/notifications';

import { notificationHref, openNotificationHref, parsePushPayload } from './notification-targets';

type Tap = ReturnType<Notifications['getLastNotificationResponse']>;

/** Opens what a tapped push tells of, as soon as the person is signed in and past the start. */
export function TappedPushes({ notifications }: { notifications: Notifications }) {
  const { isReady, isSignedIn, onboardingStep, shell, seekerMode } = useSession();
  const [group] = useSegments();
  const path = usePathname();
  const { mutate: markRead } = useMarkNotificationReadMutation();
  const [tap, setTap] = useState<Tap>(() => notifications.getLastNotificationResponse()); // it may have started the app
  const handledRef = useRef(new Set<string>());

  useEffect(() => {
    const taps = notifications.addNotificationResponseReceivedListener(setTap);
    return () => taps.remove();
  }, [notifications]);

  const open = useEffectEvent(({ actionIdentifier, notification }: NonNullable<Tap>) => {
    const { identifier, content } = notification.request;
    if (actionIdentifier !== notifications.DEFAULT_ACTION_IDENTIFIER) return;
    if (handledRef.current.has(identifier)) return;
    handledRef.current.add(identifier);
    notifications.clearLastNotificationResponse();

    const payload = parsePushPayload(content.data);
    if (payload?.notificationId) markRead(payload.notificationId);
    const href = notificationHref(payload?.target, { shell, seekerMode }) ?? '/notifications';
    if (href !== path) openNotificationHref(href); // else the way back would lead to the same once more
  });
  const isAtHome =
    isSignedIn && isReady && !!shell && onboardingStep === 'done' && !!group && group !== '(auth)';
  useEffect(() => {
    if (tap && isAtHome) open(tap);
  }, [tap, isAtHome]);

  return null;
}
