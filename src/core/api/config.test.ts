import { resolveApiUrl } from './config';

test.each([
  ['android', undefined, 'http://10.0.2.2:4007/api/v1'],
  ['web', ' ', 'http://localhost:4007/api/v1'],
  ['android', '  https://api.test/api/v1/// ', 'https://api.test/api/v1'],
  ['android', 'http://localhost:3000/api/v1', 'http://10.0.2.2:3000/api/v1'],
  ['android', 'https://127.0.0.1', 'https://10.0.2.2'],
  ['web', 'http://localhost:3000/api/v1', 'http://localhost:3000/api/v1'],
  ['android', 'http://localhost.test/api/v1', 'http://localhost.test/api/v1'],
  ['android', 'http://LOCALHOST/api/v1', 'http://LOCALHOST/api/v1'],
])('on %s the setting %j leads to %s', (platform, setting, url) => {
  expect(resolveApiUrl(setting, platform)).toBe(url);
});

test('the socket and the legal pages follow the settings', () => {
  const configWith = (apiUrl: string, webAppUrl: string): typeof import('./config') => {
    jest.replaceProperty(process, 'env', {
      ...process.env,
      EXPO_PUBLIC_API_URL: apiUrl,
      EXPO_PUBLIC_WEB_APP_URL: webAppUrl,
    });
    let config;
    jest.isolateModules(() => (config = require('./config')));
    return config!;
  };

  expect(configWith('https://api.test/api/v1/', 'https://web.test/')).toMatchObject({
    SOCKET_URL: 'https://api.test',
    WEB_APP_URL: 'https://web.test',
    LEGAL_URLS: { terms: 'https://web.test/terms', privacy: 'https://web.test/privacy' },
  });
  expect(configWith('https://api.test/v2', ' ')).toMatchObject({
    SOCKET_URL: 'https://api.test/v2',
    WEB_APP_URL: null,
    LEGAL_URLS: { terms: expect.stringMatching(/^https:.+\/terms$/) },
  });
  jest.restoreAllMocks();
});
