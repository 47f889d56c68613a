import type { InformalBooking } from '@/data/bookings/records';
import type { Translate } from '@/i18n/keys';
import type { useFormat } from '@/i18n/LocaleProvider';
import { unbroken } from '@/i18n/unbroken';

// What a booking's terms read like, wherever they are shown.

type Slot = Pick<InformalBooking, 'startDate' | 'endDate'>;
type Amount = Pick<InformalBooking, 'totalAmount'>;
type Format = ReturnType<typeof useFormat>;

/** "Tomorrow · 19:00 · 12 hours · RWF 15,000". */
export const bookingTerms = (terms: Slot & Amount, t: Translate, format: Format): string =>
  `${bookingTime(terms, t, format)} · ${bookingAmount(terms, t, format)}`;

/** "Tomorrow · 19:00 · 12 hours". Work over several days has its end: people don't count days alike. */
export function bookingTime({ startDate, endDate }: Slot, t: Translate, { formatSlotLabel }: Format): string {
  const hours = Math.ceil((Date.parse(endDate) - Date.parse(startDate)) / 3_600_000);
  const start = formatSlotLabel(startDate);
  if (hours > 24) return `${start} – ${formatSlotLabel(endDate)}`;
  return hours > 0 ? `${start} · ${unbroken(t('bookings.estimate.hour', { count: hours }))}` : start;
}

/** "RWF 15,000" or "Quote on visit". */
export const bookingAmount = (terms: Amount, t: Translate, { formatRwf }: Format): string =>
  isPriced(terms) ? formatRwf(terms.totalAmount) : t('format.price.quoteOnVisit');

/** Whether there is an amount to speak of: without one, texts about a payment make no sense. */
export const isPriced = ({ totalAmount }: Amount) => totalAmount > 0;

/** Until when a request can be answered: "Expires in 2 hours". Null once nobody has to. */
export const answerDeadline = (
  { status, expiresAt }: Pick<InformalBooking, 'status' | 'expiresAt'>,
  t: Translate,
  { formatCountdown }: Format,
): string | null =>
  status === 'PENDING' && expiresAt ? t('employer.home.expires', { when: formatCountdown(expiresAt) }) : null;
