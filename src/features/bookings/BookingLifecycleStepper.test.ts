import type { BookingStatus } from '@/data/bookings/records';
import { t } from '@/i18n/t';

import { stepsOf } from './BookingLifecycleStepper';

const at = (status: BookingStatus, timestamp: string) => ({ status, timestamp });
const current = (status: BookingStatus, statusHistory: ReturnType<typeof at>[], markedAsPaid = false) =>
  stepsOf({ status, statusHistory, markedAsPaid }, t, (time) => time).find(
    ({ state }) => state === 'current',
  );

test.each([
  [
    'a request that was declined',
    'DECLINED',
    [at('PENDING', '8:00'), at('DECLINED', '9:00')],
    'Requested',
    '8:00',
  ],
  [
    'a dispute about submitted work',
    'DISPUTED',
    [at('PENDING', '8:00'), at('AWAITING_CONFIRMATION', '9:00'), at('DISPUTED', '10:00')],
    'Awaiting confirmation',
    '9:00',
  ],
  ['a status without a time', 'ACCEPTED', [], 'Accepted', 'Start when you arrive'],
  ['nothing that is known', 'EXPIRED', [], 'Requested', 'Waiting for your response'],
] as const)('%s stands where it got to', (_, status, history, label, caption) => {
  expect(current(status, [...history])).toEqual({ state: 'current', label, caption });
});
