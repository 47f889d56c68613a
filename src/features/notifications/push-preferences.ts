import type { NotificationFrequency, NotificationPreferences } from '@/data/notifications/records';
import type { Translate } from '@/i18n/keys';

import type { NotificationRouteContext } from './notification-targets';

export interface PushPreferenceRow {
  key: keyof NotificationPreferences & `${string}PushEnabled`;
  title: string;
  caption: string;
}

/** The kinds of push that this person can get at all. */
export function pushPreferenceRows(context: NotificationRouteContext, t: Translate): PushPreferenceRow[] {
  const kinds =
    context.shell === 'employer'
      ? employerKinds
      : context.seekerMode === 'PROFESSIONAL'
        ? jobSeekerKinds
        : localWorkerKinds;
  return kinds.map(([key, text]) => ({
    key,
    title: t(`settings.notifications.rows.${text}.title`),
    caption: t(`settings.notifications.rows.${text}.caption`),
  }));
}

const messages = ['messagePushEnabled', 'messages'] as const;
const employerKinds = [
  messages,
  ['bookingPushEnabled', 'employerBookings'],
  ['applicationPushEnabled', 'newApplicants'],
] as const;
const jobSeekerKinds = [
  messages,
  ['applicationPushEnabled', 'proApplications'],
  ['jobMatchPushEnabled', 'jobMatches'],
] as const;
const localWorkerKinds = [
  messages,
  ['bookingPushEnabled', 'workerBookings'],
  ['applicationPushEnabled', 'workerApplications'],
] as const;

export const showsJobMatchTiming = ({ shell, seekerMode }: NotificationRouteContext) =>
  shell === 'worker' && seekerMode === 'PROFESSIONAL';

const frequencies = ['IMMEDIATE', 'DAILY_DIGEST', 'WEEKLY_DIGEST'] as const;

export const frequencyOptions = (t: Translate) =>
  frequencies.map((value) => ({ value, label: t(`settings.notifications.frequency.${value}.label`) }));

export const frequencyCaption = (frequency: NotificationFrequency, t: Translate) =>
  t(`settings.notifications.frequency.${frequency}.caption`);

export const DEFAULT_QUIET_HOURS = { start: '22:00', end: '07:00' };

/** Every half hour of the day. */
export const QUIET_HOUR_OPTIONS = Array.from({ length: 48 }, (_, index) => {
  const hour = String(Math.floor(index / 2)).padStart(2, '0');
  const time = `${hour}:${index % 2 ? '30' : '00'}`;
  return { value: time, label: time };
});

/** The zone in which quiet hours count. */
export function deviceTimeZone(): string {
  try {
    return Intl.DateTimeFormat().resolvedOptions().timeZone || HOME_ZONE;
  } catch {
    return HOME_ZONE;
  }
}

const HOME_ZONE = 'Africa/Kigali';
