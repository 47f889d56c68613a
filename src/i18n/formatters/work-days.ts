import { dayInRwanda, midnightInRwanda, type Moment } from '../calendar';
import { formatShortDate } from './dates';
import { formatDayLabel, upcomingDayOptions } from './slots';

// A job starts on a day in Rwanda, also for an employer or a worker who reads of it abroad.

/** "Jan 5, 2025". */
export const formatWorkDay = (value: Moment): string => formatShortDate(dayInRwanda(value));

/** "Today", "Mon 6 Jan". */
export const formatWorkDayLabel = (value: Moment): string =>
  formatDayLabel(dayInRwanda(value), dayInRwanda(Date.now())!);

/** The days from today on; each one's value is the ISO text of its midnight in Rwanda. */
export const workDayOptions = (count: number) =>
  upcomingDayOptions(count, dayInRwanda(Date.now())!).map(({ value, label }) => ({
    value: midnightInRwanda(new Date(value)).toISOString(),
    label,
  }));
