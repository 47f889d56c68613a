import { t } from '@/i18n/t';

import { dayLabel, startsDay } from './day-label';

const at = (day: number, hour: number) => new Date(2026, 4, day, hour).toISOString();

test.each([
  [at(14, 0), 'Today', true],
  [at(13, 23), 'Yesterday', false],
  [at(12, 9), 'May 12', true],
])('a message of %s stands under "%s"', (sentAt, label, isFirst) => {
  expect(dayLabel(sentAt, new Date(2026, 4, 14), t)).toBe(label);
  expect(startsDay(sentAt, at(13, 1))).toBe(isFirst);
});
