import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { badgeLabel, FloatingTabBar } from './FloatingTabBar';

const frame = { x: 0, y: 0, width: 360, height: 800 };
const metrics = { frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } };
const tabs = [
  { name: 'index', titleKey: 'navigation.tabs.home', icon: 'bell-linear', activeIcon: 'bell-bold' },
  { name: 'messages', titleKey: 'navigation.tabs.chats', icon: 'bell-linear', activeIcon: 'bell-bold' },
] as const;

test.each([
  [undefined, undefined],
  [-3, undefined],
  [0, undefined],
  [1, '1'],
  [99, '99'],
  [100, '99+'],
])('%s unread shows as %s', (count, label) => expect(badgeLabel(count)).toBe(label));

test('a press opens another tab, unless somebody cancels it; a route without a tab takes no place', () => {
  const routes = ['hidden', 'index', 'messages'].map((name) => ({ name, key: `${name}-1` }));
  const navigation = { emit: jest.fn(() => ({ defaultPrevented: false })), navigate: jest.fn() };
  const router = { state: { routes, index: 1 }, descriptors: {}, navigation } as unknown;
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <FloatingTabBar
        {...(router as Pick<ComponentProps<typeof FloatingTabBar>, 'state' | 'descriptors' | 'navigation'>)}
        tabs={tabs}
        badges={{ messages: 120 }}
      />
    </SafeAreaProvider>,
  );
  expect(screen.getAllByRole('tab')).toHaveLength(2);
  const chats = screen.getByRole('tab', { name: 'Chats, 99+ unread', selected: false });

  fireEvent.press(screen.getByRole('tab', { name: 'Home', selected: true }));
  navigation.emit.mockReturnValueOnce({ defaultPrevented: true });
  fireEvent.press(chats);
  expect(navigation.navigate).not.toHaveBeenCalled();

  fireEvent.press(chats);
  expect(navigation.navigate.mock.calls).toEqual([['messages', undefined]]);
  expect(navigation.emit).toHaveBeenCalledTimes(3);
});
