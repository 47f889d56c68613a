import { withBackend } from '../../../test/with-backend';
import { createMessageSocket } from './message-socket';

const backend = withBackend();

test('while each connection ends at once, the pauses before the next one grow', async () => {
  const { access_token: token } = await backend.signIn(1);
  const attempts = jest.fn(() => token);
  const socket = await createMessageSocket(attempts, { shortest: 20, longest: 1000 });
  await backend.desk('sockets', { cut: true });
  socket.connect();
  await new Promise((resolve) => setTimeout(resolve, 1500));
  socket.disconnect();
  expect(attempts.mock.calls.length).toBeGreaterThan(2);
  expect(attempts.mock.calls.length).toBeLessThan(12); // at the shortest pause it would be some sixty
});
