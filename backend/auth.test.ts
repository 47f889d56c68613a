import { withBackend } from '../test/with-backend';

const backend = withBackend();

test('a seed account signs in', async () => {
  const { user, access_token } = await backend.signIn(2);
  expect(user.name).toBe('Jean Habimana');
  expect((await backend.call('GET users/me', { token: access_token })).data).toEqual(user);
});
