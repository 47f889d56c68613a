import { act, render, screen } from '@testing-library/react-native';

import { RelativeTime } from './RelativeTime';

test('a time goes on counting while nothing else changes', () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });
  render(<RelativeTime at={new Date().toISOString()} />);
  screen.getByText('Just now');
  act(() => void jest.advanceTimersByTime(5 * 60_000));
  screen.getByText('5m ago');
  jest.useRealTimers();
});
