import { withDayNames } from './kinyarwanda-days';
import { dateFormat } from './platform-formats';

/** A date-time, milliseconds since 1970, or an ISO text. */
export type Moment = Date | number | string | null | undefined;

export function readMoment(value: Moment): Date | null {
  const date = new Date(value ?? NaN);
  return Number.isNaN(date.getTime()) ? null : date;
}

/** The midnight that starts the day, `days` calendar days on. */
export const midnight = (date: Date, days = 0): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

/** Calendar days from `now` to the date; rounded, as a day can have 23 or 25 hours. */
export const daysAhead = (date: Date, now: Date | number = Date.now()): number =>
  Math.round((midnight(date).getTime() - midnight(new Date(now)).getTime()) / 86_400_000);

/** Its clocks are two hours ahead of UTC all year. */
const RWANDA_AHEAD = 2 * 3_600_000;

/** The phone's midnight of the day that a moment falls on in Rwanda: a day of work is one there, wherever the phone is. */
export function dayInRwanda(value: Moment): Date | null {
  const date = readMoment(value);
  const clock = date && new Date(date.getTime() + RWANDA_AHEAD);
  return clock && new Date(clock.getUTCFullYear(), clock.getUTCMonth(), clock.getUTCDate());
}

/** The midnight in Rwanda that starts the phone's day. */
export const midnightInRwanda = (day: Date): Date =>
  new Date(Date.UTC(day.getFullYear(), day.getMonth(), day.getDate()) - RWANDA_AHEAD);

/** Days in Rwanda from `now` to a day of work. */
export const workDaysAhead = (date: Date, now: Date | number = Date.now()): number =>
  daysAhead(dayInRwanda(date)!, dayInRwanda(now)!);

/** "09:05". Written by hand, as platforms differ on midnight: some say 24:05. */
export const clockTime = (date: Date): string =>
  [date.getHours(), date.getMinutes()].map((part) => String(part).padStart(2, '0')).join(':');

/** A day in the platform's words. Without a time zone it is the phone's, also after the phone has moved to another. */
export function dayText(
  date: Date,
  tag: string,
  parts: Intl.DateTimeFormatOptions,
  timeZone?: string,
): string {
  const day = timeZone ? date : Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), 12);
  const text = dateFormat(tag, { ...parts, timeZone: timeZone ?? 'UTC' }).format(day);
  return withDayNames(text, tag, parts);
}
