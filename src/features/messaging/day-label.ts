import { dayText, daysAhead, midnight, readMoment } from '@/i18n/calendar';
import type { Translate } from '@/i18n/keys';
import { intlLocale } from '@/i18n/t';

/** Whether a message begins another day of the phone's calendar than the one before it. */
export const startsDay = (sentAt: string, before: string | undefined) =>
  !before || +midnight(new Date(sentAt)) !== +midnight(new Date(before));

/** "Today", "Yesterday", "12 May". */
export function dayLabel(sentAt: string, today: Date, t: Translate): string {
  const date = readMoment(sentAt);
  if (!date) return '';
  const days = daysAhead(date, today);
  if (days === 0) return t('format.today');
  return days === -1
    ? t('format.yesterday')
    : dayText(date, intlLocale(), { day: 'numeric', month: 'short' });
}
