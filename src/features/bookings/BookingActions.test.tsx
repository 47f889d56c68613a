import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { booking } from '../../../test/records';
import { BookingActions } from './BookingActions';
import type { BookingMoves } from './useBookingMoves';

test('the second tap on a step of the work does not take the next one, which has come under the finger', () => {
  const [take, onOpen] = [jest.fn(), jest.fn()];
  const moves = { take } as unknown as BookingMoves;
  const at = (status: 'ACCEPTED' | 'IN_PROGRESS') => (
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
      <BookingActions booking={booking({ status })} moves={moves} onOpen={onOpen} onCounter={jest.fn()} />
    </SafeAreaInsetsContext>
  );
  const tap = (name: string) =>
    fireEvent.press(screen.getByRole('button', { name }), {
      nativeEvent: { pageX: 180, pageY: 750, timestamp: performance.now() },
    });
  const { rerender } = render(at('ACCEPTED'));
  tap('Start work');
  expect(take).toHaveBeenCalledWith('START');
  rerender(at('IN_PROGRESS'));
  tap('Mark work complete');
  expect(onOpen).not.toHaveBeenCalled();
});
