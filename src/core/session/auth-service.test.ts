import { api } from '@/core/api/api';
import { authService } from './auth-service';

const user = { id: 7 };
const tokens = { access_token: 'a', refresh_token: 'r', access_token_expires_in: 900 };
const session = { accessToken: 'a', refreshToken: 'r', accessTokenExpiresAt: expect.any(Number) };
const post = jest.spyOn(api, 'post');

const collectEmail = { nextAction: 'COLLECT_EMAIL', continuationToken: 'c' };

test.each([
  ['signs in', { user, ...tokens, maskedEmail: 'al•••' }, { user, session }],
  ['asks for more', collectEmail, collectEmail],
  [
    'signs in and asks for more',
    { ...collectEmail, user, ...tokens },
    { ...collectEmail, user, ...tokens, session },
  ],
  ['lacks a token', { user, ...tokens, refresh_token: '' }, null],
  ['asks for what only a request for a code may ask', { nextAction: 'USE_EMAIL' }, null],
])('an answer to a code that %s', async (_what, data, result) => {
  post.mockResolvedValue({ data });
  for (const answer of [authService.verifyChallenge('a/b', '123456'), authService.confirmResume('t')]) {
    if (result) expect(await answer).toEqual(result);
    else await expect(answer).rejects.toThrow('Invalid authentication response');
  }
  expect(post.mock.calls[0]![0]).toBe('auth/challenges/a%2Fb/verify');
});

test('a registration signs in only with all of its tokens', async () => {
  const input = { name: 'Alice', phone_number: '+250788000001', goal: 'HIRE_FOR_TASK' } as const;
  post.mockResolvedValue({ data: { user, ...tokens } });
  expect(await authService.register(input)).toEqual({ user, ...tokens, session, provisionalSession: true });

  const withoutExpiry = { user, ...tokens, access_token_expires_in: undefined };
  post.mockResolvedValue({ data: withoutExpiry });
  expect(await authService.register(input)).toEqual(withoutExpiry);
});
