import { setItem } from '@/platform/secure-store';

import { readSession, refreshSession, sessionFromTokens, writeSession } from './token-record';

test.each([
  '',
  'not JSON',
  'null',
  '{"accessToken":"a","accessTokenExpiresAt":1}',
  '{"accessToken":"a","refreshToken":"r","accessTokenExpiresAt":"1"}',
])('a stored record of %j counts as none', async (stored) => {
  await setItem('norvelith.session.v1', stored);
  expect(await readSession()).toBeNull();
});

test('a record comes back as it was stored', async () => {
  const session = { accessToken: 'a', refreshToken: 'r', accessTokenExpiresAt: 1 };
  await writeSession(session);
  expect(await readSession()).toEqual(session);
});

test('tokens without a lifetime are renewed after five minutes', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1000);
  const expiryOf = (seconds?: number) =>
    sessionFromTokens({ access_token: 'a', refresh_token: 'r', access_token_expires_in: seconds as number })
      .accessTokenExpiresAt;

  expect([expiryOf(900), expiryOf()]).toEqual([901_000, 301_000]);
});

test('without a record there is nothing to refresh', async () => {
  expect(await refreshSession()).toEqual({ kind: 'rejected' });
});
