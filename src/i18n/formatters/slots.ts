import { clockTime, dayText, daysAhead, midnight, readMoment } from '../calendar';
import type { Moment } from '../calendar';
import { intlLocale, t } from '../t';
import { unbroken } from '../unbroken';

interface TimeOption {
  value: string;
  label: string;
}

/** "Today", "Tomorrow", "Mon 6 Jan". */
export function formatDayLabel(value: Moment, now?: Date | number): string {
  const date = readMoment(value);
  if (!date) return '—';
  const days = daysAhead(date, now);
  if (days === 0) return t('format.today');
  if (days === 1) return t('format.tomorrow');
  return dayText(date, intlLocale('en-GB'), { weekday: 'short', day: 'numeric', month: 'short' });
}

/** "Mon 6 Jan · 09:30". */
export function formatSlotLabel(value: Moment, now?: Date | number): string {
  const date = readMoment(value);
  return date ? `${unbroken(`${formatDayLabel(date, now)} ·`)} ${clockTime(date)}` : '—';
}

/** "09:30". */
export function formatTimeLabel(value: Moment): string {
  const date = readMoment(value);
  return date ? clockTime(date) : '—';
}

/** The days from `start` on; each one's value is the ISO text of its local midnight. */
export function upcomingDayOptions(count = 30, start: Date | number = Date.now()): TimeOption[] {
  return Array.from({ length: Math.max(0, count) }, (_, index) => {
    const day = midnight(new Date(start), index);
    return { value: day.toISOString(), label: formatDayLabel(day, start) };
  });
}

/** Every half hour from the first hour to the last: "06:00" to "19:00". */
export function timeSlotOptions(firstHour = 6, lastHour = 19): TimeOption[] {
  const count = Math.max(0, (lastHour - firstHour) * 2 + 1);
  return Array.from({ length: count }, (_, index) => {
    const slot = clockTime(new Date(2000, 0, 1, firstHour, index * 30));
    return { value: slot, label: slot };
  });
}

/** A chosen day at a chosen "HH:MM". */
export function combineDayAndTime(day: Moment, slot: string): Date | null {
  const date = readMoment(day);
  const [hours = NaN, minutes = NaN] = slot.split(':').map(Number);
  if (!date || Number.isNaN(hours + minutes)) return null;
  return new Date(date.getFullYear(), date.getMonth(), date.getDate(), hours, minutes);
}
