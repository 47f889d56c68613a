import type { AuthTokens } from '@/core/session/records';

import { withBackend } from '../../../test/with-backend';

import { api, buildUrl } from './api';
import { API_URL } from './config';
import {
  getSession,
  refreshSession,
  sessionFromTokens,
  setSession,
  setSessionChangeHandler,
  setUnauthorizedHandler,
  subscribeToSession,
} from './token-record';

const backend = withBackend();

const fetchSpy = jest.spyOn(globalThis, 'fetch');
const sentTo = (path: string) => fetchSpy.mock.calls.filter(([url]) => url === `${API_URL}/${path}`);
const headersOf = ([, init]: (typeof fetchSpy.mock.calls)[number]) => init?.headers as Record<string, string>;

const [ALICE, JEAN] = [1, 2];

/** Signs in as the auth provider does. `expiresIn` is what the phone believes, in seconds. */
async function signIn(person: number, expiresIn = 900) {
  const { user, ...tokens } = await backend.signIn(person);
  setSession(sessionFromTokens({ ...(tokens as AuthTokens), access_token_expires_in: expiresIn }));
  fetchSpy.mockClear();
  return user;
}

const onChange = jest.fn();
const onUnauthorized = jest.fn();
beforeEach(() => {
  setSessionChangeHandler(onChange);
  setUnauthorizedHandler(onUnauthorized);
});

afterEach(async () => {
  jest.useRealTimers();
  await backend.clearFaults();
  setSession(null);
  jest.clearAllMocks();
});

test('ten requests that find the token expired cause one refresh', async () => {
  const { id } = await signIn(JEAN, 29);

  const replies = await Promise.all(Array.from({ length: 10 }, () => api.get('users/me')));

  expect(replies).toEqual(Array(10).fill({ data: expect.objectContaining({ id }) }));
  expect(sentTo('auth/refresh-token')).toHaveLength(1);
  expect(sentTo('users/me')).toHaveLength(10);

  await refreshSession();
  expect(sentTo('auth/refresh-token')).toHaveLength(2);
});

test('a token that the server no longer takes is renewed once, and each write sent again under its key', async () => {
  const { id } = await signIn(JEAN);
  await backend.desk('sessions', { userId: id, action: 'expire' });

  const rename = (name: string) => api.put('settings/update-user-settings', { name });
  await Promise.all([rename('Jean H.'), rename('Jean Habimana')]);

  expect(sentTo('auth/refresh-token')).toHaveLength(1);
  const keys = sentTo('settings/update-user-settings').map((call) => headersOf(call)['Idempotency-Key']);
  expect(keys).toHaveLength(4);
  expect(new Set(keys).size).toBe(2);
});

test('a new record is stored before anybody else hears of it', async () => {
  await signIn(JEAN);
  const order: string[] = [];
  const isNew = () => getSession()?.accessToken !== old;
  const old = getSession()?.accessToken;
  setSessionChangeHandler(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    order.push(`stored ${isNew()}`);
  });
  const stop = subscribeToSession(() => order.push(`told ${isNew()}`));

  await refreshSession();
  stop();
  expect(order).toEqual(['stored true', 'told true']);
});

test('a session that the server has ended ends here too, once', async () => {
  const { id } = await signIn(JEAN);
  await backend.desk('sessions', { userId: id, action: 'revoke' });

  const results = await Promise.allSettled([api.get('users/me'), api.get('users/me')]);

  expect(results).toContainEqual({ status: 'rejected', reason: expect.objectContaining({ status: 401 }) });
  expect(results.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(getSession()).toBeNull();
  expect(onUnauthorized).toHaveBeenCalledTimes(1);
});

test('a refusal of an anonymous call leaves the session alone', async () => {
  await signIn(JEAN);

  await expect(api.get('users/me', { anonymous: true })).rejects.toMatchObject({ status: 401 });
  expect(getSession()).not.toBeNull();
  expect(sentTo('auth/refresh-token')).toHaveLength(0);
});

test.each([
  ['fail', { status: 500 }, 'Refresh failed with 500'],
  ['drop', {}, expect.any(String)],
] as const)(
  'a refresh that cannot be had (%s) costs the request, not the session',
  async (action, fault, message) => {
    const { id } = await signIn(JEAN);
    await backend.desk('sessions', { userId: id, action: 'expire' });
    await backend.setFault({ match: 'POST auth/refresh-token', action, ...fault });

    await expect(api.get('users/me')).rejects.toMatchObject({
      code: 'NETWORK_FAILURE',
      body: { message },
    });
    expect(getSession()).not.toBeNull();
    expect(onUnauthorized).not.toHaveBeenCalled();
  },
);

test('what one person began never ends with the tokens of the next', async () => {
  await signIn(JEAN, 0);
  await backend.setFault({ match: 'POST auth/refresh-token', action: 'delay', ms: 100, times: 1 });
  const begun = api.get('users/me');
  const failure = expect(begun).rejects.toMatchObject({ code: 'REQUEST_CANCELLED' });
  const refresh = refreshSession();

  setSession(null);
  const alice = await signIn(ALICE);
  const session = getSession();

  await failure;
  expect(await refresh).toMatchObject({ kind: 'unavailable' });
  expect(getSession()).toBe(session);
  expect(onChange).not.toHaveBeenCalled();
  expect(sentTo('users/me')).toHaveLength(0);
  expect(await api.get('users/me')).toMatchObject({ data: { id: alice.id } });
});

test.each(['delay', 'swallow'] as const)('a late answer isn’t the next person’s (%s)', async (action) => {
  await signIn(JEAN);
  await backend.setFault({ match: 'GET users/me', action, ms: 500, times: 1 });
  const begun = expect(api.get('users/me')).rejects.toMatchObject({ code: 'REQUEST_CANCELLED' });
  await new Promise((resolve) => setTimeout(resolve, 50)); // it has left the phone

  await signIn(ALICE);

  await begun;
});

test('who no longer wants an answer need not wait for the refresh', async () => {
  await signIn(JEAN, 0);
  await backend.setFault({ match: 'POST auth/refresh-token', action: 'delay', ms: 1000 });
  const caller = new AbortController();
  const request = api.get('users/me', { signal: caller.signal });
  const startedAt = Date.now();

  caller.abort();

  await expect(request).rejects.toMatchObject({ code: 'REQUEST_CANCELLED' });
  expect(Date.now() - startedAt).toBeLessThan(500);
  await expect(api.get('users/me', { signal: caller.signal })).rejects.toMatchObject({
    code: 'REQUEST_CANCELLED',
  });
});

test('an answer that takes 20 seconds is given up', async () => {
  await signIn(JEAN);
  await backend.setFault({ match: 'GET users/me', action: 'delay', ms: 60_000 });
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });

  const failure = expect(api.get('users/me')).rejects.toMatchObject({ code: 'REQUEST_TIMEOUT', status: 0 });
  await jest.advanceTimersByTimeAsync(20_000);
  await failure;
});

test.each([
  ['has run out', 0, 0],
  ['still holds', 25, 1],
])(
  'when a refresh gets no answer and the token %s, the request is sent %# times',
  async (_, expiresIn, sent) => {
    await signIn(JEAN, expiresIn);
    await backend.setFault({ match: '*', action: 'delay', ms: 60_000 });
    jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });

    const failure = expect(api.get('users/me')).rejects.toMatchObject({ code: 'REQUEST_TIMEOUT' });
    await jest.advanceTimersByTimeAsync(20_000);
    expect(sentTo('users/me')).toHaveLength(sent);
    await jest.advanceTimersByTimeAsync(20_000 * sent);
    await failure;
    expect(getSession()).not.toBeNull();
  },
);

test('a lost answer and a limit are told apart', async () => {
  await backend.setFault({ match: 'GET categories/titles', action: 'swallow', times: 1 });
  const titles = () => api.get('categories/titles', { anonymous: true, query: { type: 'informal' } });

  await expect(titles()).rejects.toMatchObject({ code: 'NETWORK_FAILURE', isOutcomeUnknown: true });
  await expect(titles()).resolves.toMatchObject({ data: expect.any(Array) });
});

test.each([
  [new Response(null, { status: 204 }), undefined],
  [new Response(''), null],
  [new Response('OK'), 'OK'],
])('a reply without JSON is taken as it is', async (reply, result) => {
  fetchSpy.mockResolvedValueOnce(reply);
  expect(await api.post('auth/logout')).toBe(result);
});

test('a list that breaks off on its way is a lost answer', async () => {
  const headers = { 'Content-Type': 'application/json; charset=utf-8' };
  fetchSpy.mockResolvedValueOnce(new Response('{"data":[{"id":1},{"i', { headers }));
  await expect(api.get('messages/contacts')).rejects.toMatchObject({ code: 'NETWORK_FAILURE' });
});

test.each([
  ['2.5', 3],
  ['0', undefined],
  ['Wed, 21 Oct 2026 07:28:00 GMT', undefined],
])('"Retry-After: %s" means %s seconds', async (header, retryAfterSeconds) => {
  fetchSpy.mockResolvedValueOnce(new Response('<html>', { status: 500, headers: { 'Retry-After': header } }));
  await expect(api.get('jobs/all')).rejects.toMatchObject({
    message: 'Request failed with status 500',
    retryAfterSeconds,
  });
});

test.each([
  [
    'notifications',
    { limit: 20, unreadOnly: false, cursor: undefined },
    'notifications?limit=20&unreadOnly=false',
  ],
  ['/jobs/all', { search: '', type: null }, 'jobs/all'],
  ['jobs/all', { search: 'a&b=c', skills: [1, 2] }, 'jobs/all?search=a%26b%3Dc&skills=1%2C2'],
])('%s with %j', (path, query, url) => {
  expect(buildUrl(path, query)).toBe(`${API_URL}/${url}`);
});
