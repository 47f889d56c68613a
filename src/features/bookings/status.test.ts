import { t } from '@/i18n/t';
import type { BookingStatus } from '@/data/bookings/records';

import { BOOKING_LIFECYCLE, bookingLifecycleSteps, bookingStatus } from './status';

const later = 'upcoming';

test.each<[BookingStatus, string[]]>([
  ['PENDING', ['current', later, later, later, later]],
  ['IN_PROGRESS', ['done', 'done', 'current', later, later]],
  ['COMPLETED', ['done', 'done', 'done', 'done', 'current']],
  ['DECLINED', [later, later, later, later, later]],
  ['DISPUTED', [later, later, later, later, later]],
])('a booking that is %s stands at %j', (status, states) => {
  expect(bookingLifecycleSteps(status, t).map(({ state }) => state)).toEqual(states);
});

test('only a paid booking ends as paid, and says so from its first step on', () => {
  const lastLabel = (paid: boolean) =>
    bookingLifecycleSteps('PENDING', t, paid)[BOOKING_LIFECYCLE.length - 1]?.label;
  expect([lastLabel(false), lastLabel(true)]).toEqual(['Completed', 'Completed & paid']);
});

test('a status from a newer server is shown in neutral instead of breaking the list', () => {
  expect(bookingStatus('PAUSED' as BookingStatus, t)).toEqual({
    label: 'status.booking.PAUSED',
    tone: undefined,
  });
});
