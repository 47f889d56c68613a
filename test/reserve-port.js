// The backend's port must be settled before the module that holds API_URL loads.
const { createServer } = require('node:net');

module.exports = async () => {
  const server = createServer();
  await new Promise((resolve) => server.listen(0, resolve));
  process.env.TEST_PORT = String(server.address().port);
  await new Promise((resolve) => server.close(resolve));
  // In capitals: on Android "localhost" is turned into the emulator's host.
  process.env.EXPO_PUBLIC_API_URL = `http://LOCALHOST:${process.env.TEST_PORT}/api/v1`;
};
