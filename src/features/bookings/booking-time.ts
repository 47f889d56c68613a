import type { InformalBooking } from '@/data/bookings/records';
import type { Translate } from '@/i18n/keys';
import { unbroken } from '@/i18n/unbroken';

/** "Tomorrow · 19:00 · 12 hours". */
export function bookingTime(
  { startDate, endDate }: Pick<InformalBooking, 'startDate' | 'endDate'>,
  t: Translate,
  { formatSlotLabel }: { formatSlotLabel: (instant: string) => string },
): string {
  const hours = Math.ceil((Date.parse(endDate) - Date.parse(startDate)) / 3_600_000);
  const count = hours > 24 ? Math.ceil(hours / 24) : hours;
  const length = t(hours > 24 ? 'bookings.estimate.day' : 'bookings.form.hoursCount', { count });
  return [formatSlotLabel(startDate), hours > 0 && unbroken(length)].filter(Boolean).join(' · ');
}

/** Until when a request can be answered: "Expires in 2 hours". Null once nobody has to. */
export const answerDeadline = (
  { status, expiresAt }: Pick<InformalBooking, 'status' | 'expiresAt'>,
  t: Translate,
  { formatCountdown }: { formatCountdown: (instant: string) => string },
): string | null =>
  status === 'PENDING' && expiresAt ? t('employer.home.expires', { when: formatCountdown(expiresAt) }) : null;
