import Constants from 'expo-constants';

import { currentSignIn } from '@/core/api/token-record';
import { notificationsService } from '@/data/notifications/service';
import { colors } from '@/design/v1/tokens';
import { loadNotifications, type Notifications } from '@/platform/notifications';
import { deleteItem, getItem, setItem } from '@/platform/secure-store';

import { parsePushPayload } from './notification-targets';

export interface PushPermission {
  /** "undetermined" before the person has decided; "unavailable" where push is not to be had. */
  status: 'granted' | 'denied' | 'undetermined' | 'unavailable';
  /** Whether the phone will still show its question. */
  canAskAgain: boolean;
}

export const unavailable: PushPermission = { status: 'unavailable', canAskAgain: false };

export async function readPushPermission(): Promise<PushPermission> {
  const notifications = await loadNotifications();
  return notifications
    ? notifications.getPermissionsAsync().then(toPermission, () => unavailable)
    : unavailable;
}

export async function requestPushPermission(): Promise<PushPermission> {
  const notifications = await loadNotifications();
  if (!notifications) return unavailable;
  await ensureChannel(notifications);
  return toPermission(await notifications.requestPermissionsAsync());
}

type Answer = Pick<
  Awaited<ReturnType<Notifications['getPermissionsAsync']>>,
  'granted' | 'status' | 'canAskAgain'
>;

function toPermission({ granted, status, canAskAgain }: Answer): PushPermission {
  if (granted) return { status: 'granted', canAskAgain: true };
  return { status: status === 'undetermined' ? status : 'denied', canAskAgain };
}

/** The one that app.config.ts names for pushes without a channel. */
const PUSH_CHANNEL_ID = 'norvelith-default';

/** Android shows nothing, the question for permission included, before there is a channel. */
const ensureChannel = ({ setNotificationChannelAsync, AndroidImportance }: Notifications) =>
  setNotificationChannelAsync(PUSH_CHANNEL_ID, {
    name: 'Norvelith',
    importance: AndroidImportance.HIGH,
    lightColor: colors.primary,
  });

const STORAGE_KEY = 'norvelith.push-device.v1';
const MAX_LABEL = 200;
let lastRegistration: Promise<unknown> = Promise.resolve();

/** Has the server send this person's pushes to this phone. Null where that can't be. */
export function registerThisDevice(userId: number, deviceToken?: string) {
  const registration = register(userId, deviceToken);
  lastRegistration = registration.catch(() => undefined);
  return registration;
}

async function register(userId: number, givenToken?: string) {
  const signIn = currentSignIn();
  const { easConfig, expoConfig, deviceName } = Constants;
  const projectId: string | undefined = easConfig?.projectId || expoConfig?.extra?.eas?.projectId;
  const notifications = projectId ? await loadNotifications() : null;
  if (!projectId || !notifications) return null;

  await ensureChannel(notifications);
  const deviceToken = givenToken ?? String((await notifications.getDevicePushTokenAsync()).data);
  const { data: token } = await notifications.getExpoPushTokenAsync({
    projectId,
    devicePushToken: { type: 'android', data: deviceToken },
  });
  if (currentSignIn() !== signIn) return null;
  const device = await notificationsService.registerDevice({
    token,
    platform: 'ANDROID',
    provider: 'EXPO',
    projectId,
    deviceLabel: deviceName?.slice(0, MAX_LABEL) || undefined,
    appVersion: expoConfig?.version,
  });
  if (currentSignIn() === signIn) await setItem(STORAGE_KEY, JSON.stringify({ deviceId: device.id, userId }));
  return { device, deviceToken };
}

/** Ends the pushes to this phone, while the person is still signed in. Never fails. */
export async function deregisterThisDevice(): Promise<void> {
  await lastRegistration; // else it would land after the sign-out, and the next person see these pushes
  try {
    const { deviceId } = JSON.parse((await getItem(STORAGE_KEY)) ?? '{}');
    if (typeof deviceId === 'string') await notificationsService.deregisterDevice(deviceId);
  } catch {
    // The next registration takes the phone over.
  }
}

/** Leaves nothing of a person's notifications on the phone. Never fails. */
export async function clearDeviceState(): Promise<void> {
  await deleteItem(STORAGE_KEY).catch(() => undefined);
  const notifications = await loadNotifications();
  await Promise.allSettled([setAppBadge(0), notifications?.dismissAllNotificationsAsync()]);
}

export async function setAppBadge(count: number): Promise<void> {
  const notifications = await loadNotifications();
  await notifications?.setBadgeCountAsync(Math.max(0, count)).catch(() => undefined);
}

/** The person whose conversation is on screen. */
let openThread: number | null = null;

export const setOpenThread = (contactId: number | null) => void (openThread = contactId);

export const isOpenThread = (contactId?: number) => openThread !== null && contactId === openThread;

/** Whether a push is shown while the app is open: not when the person is looking at what it tells. */
export function shouldPresent(data: unknown): boolean {
  const target = parsePushPayload(data)?.target;
  return !(target?.type === 'MESSAGE_THREAD' && isOpenThread(target.id));
}
