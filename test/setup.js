/* global jest */
jest.mock('@/platform/keyboard', () => require('@/platform/keyboard.web')); // no keyboard comes up in tests
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock.js'),
);

// The cache of server data cleans up by timers that must not keep a finished run alive.
require('@tanstack/react-query').timeoutManager.setTimeoutProvider({
  setTimeout: (callback, delay) => setTimeout(callback, delay).unref?.(),
  clearTimeout: (timer) => clearTimeout(timer),
  setInterval: (callback, delay) => setInterval(callback, delay).unref?.(),
  clearInterval: (timer) => clearInterval(timer),
});
