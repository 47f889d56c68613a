import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { showAlert, type AlertButton } from '@/platform/alert';

import { booking } from '../../../test/records';
import { BookingActions } from './BookingActions';
import type { BookingMoves } from './useBookingMoves';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const [take, onOpen] = [jest.fn(), jest.fn()];
beforeEach(() => jest.clearAllMocks());

const at = (status: 'ACCEPTED' | 'IN_PROGRESS', startDate = new Date().toISOString()) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
    <BookingActions
      booking={booking({ status, startDate })}
      moves={{ take } as unknown as BookingMoves}
      onOpen={onOpen}
      onCounter={jest.fn()}
    />
  </SafeAreaInsetsContext>
);
const tap = (name: string, pageX = 180) =>
  fireEvent.press(screen.getByRole('button', { name }), {
    nativeEvent: { pageX, pageY: 750, timestamp: performance.now() },
  });

test('the second tap on a step of the work does not take the next one, which has come under the finger', () => {
  const { rerender } = render(at('ACCEPTED'));
  tap('Start work');
  expect(take).toHaveBeenCalledWith('START');
  rerender(at('IN_PROGRESS'));
  tap('Mark work complete');
  expect(onOpen).not.toHaveBeenCalled();
});

test('work that is agreed for another day begins only after a second word', () => {
  render(at('ACCEPTED', '2040-05-14T08:00:00.000Z'));
  tap('Start work', 80); // elsewhere than the last tap, which it would repeat
  expect(take).not.toHaveBeenCalled();
  const [, day, buttons] = jest.mocked(showAlert).mock.calls[0]!;
  expect(day).toMatch(/^Mon 14 May/);
  (buttons as AlertButton[])[1]!.onPress!();
  expect(take).toHaveBeenCalledWith('START');
});
