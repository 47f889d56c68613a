import type { Translate } from '@/i18n/keys';

import type { InformalBooking } from './records';

type Amount = Pick<InformalBooking, 'totalAmount'>;

/** What a booking costs, wherever it is shown: "RWF 15,000" or "Quote on visit". `format` is that of `useFormat()`. */
export const bookingAmount = (
  { totalAmount }: Amount,
  t: Translate,
  format: { formatRwf: (amount: number) => string },
): string => (totalAmount > 0 ? format.formatRwf(totalAmount) : t('format.price.quoteOnVisit'));

/** Whether there is an amount to speak of: without one, texts about a payment make no sense. */
export const isPriced = ({ totalAmount }: Amount) => totalAmount > 0;
