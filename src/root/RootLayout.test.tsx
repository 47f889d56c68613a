import { renderRouter, screen, waitFor } from 'expo-router/testing-library';
import { Text } from 'react-native';

import { personalScreens } from './root-screens';
import { RootLayout } from './RootLayout';
import { StartScreen } from './StartScreen';

test('every route is personal but the start, what comes before a shell, and the developer pages', () => {
  const files = ['_layout', 'index', '+not-found', '(auth)/_layout', '(auth)/welcome', 'dev/session'];
  const further = [
    '(new)/_layout',
    '(new)/index',
    'new/_layout',
    'new/[id]',
    'new/[id]/edit',
    'bare/[id]',
    'list',
  ];
  const names = [...files, ...further].map((name) => `./${name}.tsx`);
  expect(personalScreens(names)).toEqual(['(new)', 'new', 'bare/[id]', 'list']);
});

test.each([
  ['a personal screen', '/notifications'],
  ['a screen that was added since the start', '/brand-new'],
])('%s that is opened by its address shows nothing to strangers', async (_, initialUrl) => {
  const Welcome = () => <Text>Welcome</Text>;
  const Personal = () => <Text>Personal</Text>;
  renderRouter(
    {
      _layout: RootLayout,
      index: StartScreen,
      '(auth)/welcome': Welcome,
      notifications: Personal,
      'brand-new': Personal,
    },
    { initialUrl },
  );
  await waitFor(() => expect(screen.getByText('Welcome')).toBeTruthy());
  expect(screen.queryByText('Personal')).toBeNull();
});
