import * as formatters from '@/i18n/formatters';
import { t } from '@/i18n/t';

import { bookingTime } from './booking-terms';

test.each([
  ['an evening and the night after it', '2040-05-15T07:00:00', ' · 12 hours'],
  ['a time that begins another hour', '2040-05-14T20:15:00', ' · 2 hours'],
  ['work over several days', '2040-05-17T04:00:00', ' – Thu 17 May · 04:00'],
  ['work without an end', '2040-05-14T19:00:00', ''],
])('%s: what is said of how long it takes', (_, endDate, length) => {
  const said = bookingTime({ startDate: '2040-05-14T19:00:00', endDate }, t, formatters);
  expect(said.replaceAll('\u00a0', ' ')).toBe(`Mon 14 May · 19:00${length}`);
});
