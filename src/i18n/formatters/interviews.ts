import { clockTime, dayText, readMoment } from '../calendar';
import type { Moment } from '../calendar';
import { capitalized } from '../capitalized';
import { intlLocale, t } from '../t';

/** "Mon 6 Jan, 14:00"; null while there is no time. */
export function interviewSlot(
  time: Moment,
  separator = ', ',
  tag: string = intlLocale('en-GB'),
): string | null {
  const date = readMoment(time);
  if (!date) return null;
  const day = dayText(date, tag, { weekday: 'short', day: 'numeric', month: 'short' });
  return day + separator + clockTime(date);
}

/** The two lines of a calendar leaf: "JAN" over "6". */
export function calendarBadge(
  time: Moment,
  tag: string = intlLocale('en-GB'),
): { month: string; day: string } | null {
  const date = readMoment(time);
  return date && { month: dayText(date, tag, { month: 'short' }).toUpperCase(), day: String(date.getDate()) };
}

/** "Monday, 14:00 – 15:00"; without an end after the start only when it begins. */
export function interviewWindow(
  start: Moment,
  end: Moment,
  tag: string = intlLocale('en-GB'),
): string | null {
  const from = readMoment(start);
  if (!from) return null;
  const weekday = dayText(from, tag, { weekday: 'long' });
  const to = endAfter(from, end);
  return `${capitalized(weekday)}, ${clockTime(from)}${to ? ` – ${clockTime(to)}` : ''}`;
}

/** "45 min", "2h", "1h 30m". */
export function interviewDuration(start: Moment, end: Moment): string | null {
  const from = readMoment(start);
  const to = from && endAfter(from, end);
  if (!to) return null;
  const length = Math.round((to.getTime() - from.getTime()) / 60_000);
  const [hours, minutes] = [Math.floor(length / 60), length % 60];
  if (!hours) return t('format.duration.minutes', { count: minutes });
  return minutes
    ? t('format.duration.hoursMinutes', { hours, minutes })
    : t('format.duration.hours', { count: hours });
}

/** The phone's time zone, as "GMT+2 (Kigali)". */
export function deviceTimeZone(time: Moment, tag: string = intlLocale()): string | null {
  const date = readMoment(time);
  if (!date) return null;
  const zone = new Intl.DateTimeFormat(tag, { timeZoneName: 'short' }); // asked anew, as phones travel
  const name = zone.formatToParts(date).find(({ type }) => type === 'timeZoneName')?.value;
  const city = zone.resolvedOptions().timeZone?.split('/').at(-1)?.replaceAll('_', ' ');
  if (!name || !city || city === name) return name || city || null;
  return `${name} (${city})`;
}

/** "45 min · GMT+2 (Kigali)". */
export function interviewMeta(start: Moment, end: Moment, tag?: string): string | null {
  return [interviewDuration(start, end), deviceTimeZone(start, tag)].filter(Boolean).join(' · ') || null;
}

function endAfter(start: Date, end: Moment): Date | null {
  const date = readMoment(end);
  return date && date > start ? date : null;
}
