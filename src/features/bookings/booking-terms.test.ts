import * as formatters from '@/i18n/formatters';
import { t } from '@/i18n/t';

import { bookingTime } from './booking-terms';

test.each([
  ['an evening and the night after it', '2040-05-15T07:00:00', '12 hours'],
  ['a time that begins another hour', '2040-05-14T20:15:00', '2 hours'],
  ['three days of work', '2040-05-17T04:00:00', '3 days'],
  ['work without an end', '2040-05-14T19:00:00', undefined],
])('%s: what is said of how long it takes', (_, end, length) => {
  const [startDate, endDate] = ['2040-05-14T19:00:00', end];
  const said = bookingTime({ startDate, endDate }, t, formatters).replaceAll('\u00a0', ' ');
  expect(said).toBe(['Mon 14 May · 19:00', length].filter(Boolean).join(' · '));
});
