import { setActiveLocale } from '../t';
import {
  calendarBadge,
  deviceTimeZone,
  interviewDuration,
  interviewMeta,
  interviewSlot,
  interviewWindow,
} from './interviews';

const start = new Date(2025, 0, 6, 14, 0); // a Monday
const after = (minutes: number) => new Date(start.getTime() + minutes * 60_000);
const phoneIn = (timeZone: string) =>
  jest.spyOn(Intl.DateTimeFormat.prototype, 'resolvedOptions').mockReturnValue({ timeZone } as never);

beforeEach(() => setActiveLocale('en'));
afterEach(() => jest.restoreAllMocks());

test.each([
  [45, '45 min', 'Monday, 14:00 – 14:45'],
  [120, '2h', 'Monday, 14:00 – 16:00'],
  [90, '1h 30m', 'Monday, 14:00 – 15:30'],
  [0.4, '0 min', 'Monday, 14:00 – 14:00'],
  [0, null, 'Monday, 14:00'],
  [-30, null, 'Monday, 14:00'],
  [NaN, null, 'Monday, 14:00'],
])('an interview of %d minutes lasts "%s" and reads "%s"', (minutes, duration, window) => {
  expect([interviewDuration(start, after(minutes)), interviewWindow(start, after(minutes))]).toEqual([
    duration,
    window,
  ]);
});

test('the day is written as people of the language write it', () => {
  expect([interviewSlot(start), interviewSlot(start, ' · '), calendarBadge(start)]).toEqual([
    'Mon 6 Jan, 14:00',
    'Mon 6 Jan · 14:00',
    { month: 'JAN', day: '6' },
  ]);
  setActiveLocale('fr');
  expect([interviewSlot(start), interviewWindow(start, null), calendarBadge(start)?.month]).toEqual([
    'lun. 6 janv., 14:00',
    'Lundi, 14:00',
    'JANV.',
  ]);
});

test('the time zone is named with its city, unless both are the same', () => {
  phoneIn('America/Port_of_Spain');
  const [name, ...city] = deviceTimeZone(start)!.split(' ');
  expect(city).toEqual(['(Port', 'of', 'Spain)']);
  expect(interviewMeta(start, null)).toBe(deviceTimeZone(start));
  expect(interviewMeta(start, after(45))).toBe(`45 min · ${deviceTimeZone(start)}`);
  phoneIn(name!);
  expect(deviceTimeZone(start)).toBe(name);
});

test.each([undefined, null, '', 'soon'])('%j is no time, and nothing is made up for it', (time) => {
  expect([
    interviewSlot(time),
    calendarBadge(time),
    interviewWindow(time, after(45)),
    interviewDuration(time, after(45)),
    interviewMeta(time, after(45)),
  ]).toEqual([null, null, null, null, null]);
});
