import { QueryClient, QueryClientProvider, QueryObserver } from '@tanstack/react-query';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router, Stack } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { setTimeout as wait } from 'node:timers/promises';
import { AppState } from 'react-native';

import { queryKeys } from '@/core/query/query-keys';
import { notificationsService } from '@/data/notifications/service';
import { getItem } from '@/platform/secure-store';
import { user } from '../../../test/records';

import { clearDeviceState, deregisterThisDevice, registerThisDevice, setOpenThread } from './push-device';
import { PushPermissionBanner } from './PushPermissionBanner';
import { PushProvider } from './PushProvider';

const mockListeners: Record<string, (event: any) => void> = {};
const mockListen = (event: string) => (listener: (event: any) => void) => {
  mockListeners[event] = listener;
  return { remove: () => delete mockListeners[event] };
};
/** Without a channel Android shows nothing, not even the question for permission. */
const mockSteps: string[] = [];
const mockStep = (step: string, answer: unknown) => async () => {
  mockSteps.push(step);
  return answer;
};
const mockLibrary = {
  DEFAULT_ACTION_IDENTIFIER: 'open',
  AndroidImportance: { HIGH: 6 },
  getPermissionsAsync: jest.fn(async (): Promise<object> => ({ granted: true })),
  requestPermissionsAsync: mockStep('ask', { granted: true }),
  setNotificationChannelAsync: mockStep('channel', null),
  getDevicePushTokenAsync: mockStep('register', { data: 'first' }),
  getExpoPushTokenAsync: async ({ devicePushToken }: any) => ({ data: `relay-${devicePushToken.data}` }),
  setBadgeCountAsync: jest.fn(async () => true),
  dismissAllNotificationsAsync: async () => undefined,
  setNotificationHandler: jest.fn(),
  addPushTokenListener: mockListen('token'),
  addNotificationReceivedListener: mockListen('arrival'),
  addNotificationResponseReceivedListener: mockListen('tap'),
  getLastNotificationResponse: () => null,
  clearLastNotificationResponse: () => undefined,
};
jest.mock('@/platform/notifications', () => ({ loadNotifications: async () => mockLibrary }));
jest.mock('expo-constants', () => {
  const { default: constants } = jest.requireActual('expo-constants');
  const easConfig = { value: { projectId: 'project' } };
  return { __esModule: true, default: Object.create(constants, { easConfig }) };
});

const alice = {
  isSignedIn: true,
  isReady: true,
  onboardingStep: 'done',
  shell: 'employer',
  seekerMode: null,
  user: user(),
};
let mockSession: Partial<typeof alice> = alice;
jest.mock('@/core/session/useSession', () => ({ useSession: () => mockSession }));

const registerDevice = jest.spyOn(notificationsService, 'registerDevice');
const deregisterDevice = jest.spyOn(notificationsService, 'deregisterDevice').mockResolvedValue(undefined);
const markRead = jest.spyOn(notificationsService, 'markRead').mockResolvedValue(undefined);
const tokens = () => registerDevice.mock.calls.map(([{ token }]) => token);

beforeEach(() => {
  jest.clearAllMocks();
  mockSteps.length = 0;
  registerDevice.mockResolvedValue({ id: 'device-1' });
  jest.spyOn(notificationsService, 'unreadCount').mockResolvedValue(3);
});

const Nothing = () => null;
const settled = async () => {
  for (let step = 0; step < 4; step++) await act(() => wait(5)); // the library, the permission, what they allow
};
async function start(session: Partial<typeof alice>, initialUrl = '/bookings', client = new QueryClient()) {
  mockSession = session;
  const Layout = () => (
    <QueryClientProvider client={client}>
      <PushProvider>
        <Stack />
      </PushProvider>
    </QueryClientProvider>
  );
  const pages = ['(auth)/welcome', 'bookings/index', 'bookings/[id]', 'notifications'];
  const { getPathname } = renderRouter(
    {
      _layout: Layout,
      ...Object.fromEntries(pages.map((page) => [page, Nothing])),
      home: () => <PushPermissionBanner />,
    },
    { initialUrl },
  );
  await settled();
  return getPathname;
}

test('a phone gets the pushes of a verified person, also under its next token', async () => {
  await start({ ...alice, user: user({ contact_verified: false }) });
  expect(tokens()).toEqual([]);

  await start(alice);
  expect(tokens()).toEqual(['relay-first']);
  await act(async () => ['first', 'second', 'second'].forEach((data) => mockListeners.token!({ data })));
  expect(tokens()).toEqual(['relay-first', 'relay-second']);
  expect(mockLibrary.setBadgeCountAsync).toHaveBeenLastCalledWith(3);
});

test('somebody is asked once for their pushes, and heard again after a visit to the phone’s settings', async () => {
  const answers = (answer: object) => mockLibrary.getPermissionsAsync.mockResolvedValue(answer);
  const wake = jest.spyOn(AppState, 'addEventListener');
  answers({ granted: false, status: 'undetermined', canAskAgain: true });
  await start(alice, '/home');
  fireEvent.press(screen.getByText('Turn on'));
  await settled();
  expect(mockSteps).toEqual(['channel', 'ask', 'channel', 'register']);

  answers({ granted: false, status: 'denied', canAskAgain: false });
  await start(alice, '/home');
  screen.getByText('Settings');
  answers({ granted: true });
  act(() => wake.mock.calls.forEach(([, listener]) => listener('active')));
  await settled();
  expect(screen.queryByText('Settings')).toBeNull();
  expect(tokens()).toHaveLength(2);
});

test.each([
  ['BOOKING', 'the booking', queryKeys.informalBookings.detail(42)],
  ['BOOKING', 'the worker’s own rating', queryKeys.worker.myProfile()],
  ['LOCAL_JOB', 'the booking that a proposal has become', queryKeys.informalBookings.mine()],
])('a push about a %s that arrives while the app is open refreshes %s', async (type, _what, queryKey) => {
  const client = new QueryClient();
  const load = jest.fn(async () => 'record');
  const close = new QueryObserver(client, { queryKey, queryFn: load, staleTime: Infinity }).subscribe(
    Nothing,
  );
  await start(alice, '/bookings', client);
  const data = { schemaVersion: 1, target: { type, id: 42 } };
  await act(async () => mockListeners.arrival!({ request: { content: { data } } }));
  expect(load).toHaveBeenCalledTimes(2);
  close();
});

test('a sign-out ends the pushes, even of a registration that was still under way', async () => {
  let finish = () => {};
  registerDevice.mockReturnValue(new Promise((resolve) => (finish = () => resolve({ id: 'device-2' }))));
  void registerThisDevice(1);
  const ended = deregisterThisDevice();
  await wait(5);
  finish();
  await ended;
  expect(deregisterDevice.mock.calls).toEqual([['device-2']]);

  mockLibrary.setBadgeCountAsync.mockRejectedValueOnce(new Error('no badges here'));
  await clearDeviceState();
  expect(await getItem('norvelith.push-device.v1')).toBeNull();
  await deregisterThisDevice();
  expect(deregisterDevice).toHaveBeenCalledTimes(1);
});

test('a push about the conversation on screen is not shown', async () => {
  await start(alice);
  const [{ handleNotification }] = mockLibrary.setNotificationHandler.mock.calls[0]!;
  const isShown = async (type: string, id: number) => {
    const data = { schemaVersion: 1, target: { type, id } };
    return (await handleNotification({ request: { content: { data } } })).shouldShowBanner;
  };
  expect(await isShown('MESSAGE_THREAD', 15)).toBe(true);
  setOpenThread(15);
  expect(await isShown('MESSAGE_THREAD', 15)).toBe(false);
  expect(await isShown('MESSAGE_THREAD', 16)).toBe(true);
  expect(await isShown('BOOKING', 15)).toBe(true);
  setOpenThread(null);
});

describe('a tapped push', () => {
  const tap = (identifier: string, target: object, actionIdentifier = 'open') =>
    act(async () => {
      const data = { schemaVersion: 1, notificationId: 7, target };
      mockListeners.tap!({ actionIdentifier, notification: { request: { identifier, content: { data } } } });
    });

  test('waits for the person to be at home, and opens its target once', async () => {
    const path = await start(alice, '/welcome');
    await tap('a', { type: 'BOOKING', id: 42 });
    expect(path()).toBe('/welcome');

    await act(async () => router.replace('/bookings' as never));
    expect(path()).toBe('/bookings/42');
    expect(markRead.mock.calls).toEqual([[7]]);
    await wait(700); // longer than between two quick taps
    await tap('of the same', { type: 'BOOKING', id: 42 });
    await act(async () => router.back());
    await tap('a', { type: 'BOOKING', id: 42 });
    expect(path()).toBe('/bookings');
  });

  test('opens the notifications when its target has no screen for this person', async () => {
    const path = await start(alice);
    await tap('b', { type: 'APPLICATION', id: 42 }, 'dismiss');
    expect(path()).toBe('/bookings');
    await tap('c', { type: 'APPLICATION', id: 42 });
    expect(path()).toBe('/notifications');
  });
});
