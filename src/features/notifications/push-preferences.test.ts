import { t } from '@/i18n/t';

import {
  deviceTimeZone,
  pushPreferenceRows,
  QUIET_HOUR_OPTIONS,
  showsJobMatchTiming,
} from './push-preferences';

test.each([
  ['employer', 'PROFESSIONAL', ['Messages', 'Bookings', 'New applicants'], false],
  ['worker', 'PROFESSIONAL', ['Messages', 'Applications & interviews', 'Job matches'], true],
  ['worker', 'INFORMAL', ['Messages', 'Bookings', 'Applications'], false],
  ['worker', null, ['Messages', 'Bookings', 'Applications'], false],
] as const)('%s in %s mode chooses among %j', (shell, seekerMode, titles, hasTiming) => {
  expect(pushPreferenceRows({ shell, seekerMode }, t).map(({ title }) => title)).toEqual(titles);
  expect(showsJobMatchTiming({ shell, seekerMode })).toBe(hasTiming);
});

test('quiet hours have every half hour, and a zone also where the phone names none', () => {
  const times = QUIET_HOUR_OPTIONS.map(({ value }) => value);
  expect([times.length, times[0], times[1], times[47]]).toEqual([48, '00:00', '00:30', '23:30']);
  const format = jest.spyOn(Intl, 'DateTimeFormat').mockImplementation(() => {
    throw new RangeError('No time zone');
  });
  expect(deviceTimeZone()).toBe('Africa/Kigali');
  format.mockRestore();
});
