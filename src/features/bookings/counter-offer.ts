import type { CounterProposal, CounterTerms, InformalBooking, RateType } from '@/data/bookings/records';
import { midnight } from '@/i18n/calendar';
import type { PlainKey } from '@/i18n/keys';
import { combineDayAndTime, formatAmountInput, formatTimeOfDay, parseAmount } from '@/i18n/formatters';

export const RATE_TYPES = ['HOURLY', 'DAILY', 'PER_SERVICE'] as const satisfies RateType[];
export const MAX_OFFER_NOTE = 200;

/** The worker's other terms while they are being written. */
export interface CounterOffer {
  /** Grouped, as it is typed. */
  rate: string;
  rateType: RateType;
  day: string;
  /** "HH:MM" */
  time: string;
  note: string;
}

/** What the employer asked for, as the start of an offer. */
export const offerFor = ({ totalAmount, startDate }: InformalBooking): CounterOffer => ({
  rate: totalAmount > 0 ? formatAmountInput(String(totalAmount)) : '',
  rateType: 'PER_SERVICE',
  day: midnight(new Date(startDate)).toISOString(), // as the picker has it
  time: formatTimeOfDay(startDate),
  note: '',
});

/** The work takes as long as the employer asked for. */
export function termsOf(
  offer: CounterOffer,
  { startDate, endDate }: InformalBooking,
): { terms: CounterTerms; errors?: undefined } | { errors: PlainKey[]; terms?: undefined } {
  const rate = parseAmount(offer.rate);
  const start = combineDayAndTime(offer.day, offer.time);
  if (!rate || !start) {
    const errors: PlainKey[] = [];
    if (!rate) errors.push('bookings.offer.errors.rate');
    if (!start) errors.push('bookings.offer.errors.start');
    return { errors };
  }
  const duration = Math.max(0, Date.parse(endDate) - Date.parse(startDate));
  return {
    terms: {
      proposedStartDate: start.toISOString(),
      proposedEndDate: new Date(start.getTime() + duration).toISOString(),
      proposedRate: rate,
      proposedRateType: offer.rateType,
      note: offer.note.trim() || undefined,
    },
  };
}

/** Whether these are the terms that the client has. What is missing there says nothing else. */
export const isSuggested = (terms: CounterTerms, has: CounterProposal): boolean =>
  (has.proposedRate ?? terms.proposedRate) === terms.proposedRate &&
  (has.proposedRateType ?? terms.proposedRateType) === terms.proposedRateType &&
  Date.parse(has.proposedStartDate ?? terms.proposedStartDate) === Date.parse(terms.proposedStartDate) &&
  (has.note?.trim() || undefined) === terms.note;
