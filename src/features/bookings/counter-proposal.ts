import type { CounterProposal, InformalBooking } from '@/data/bookings/records';

import { estimateBookingTotal } from './estimate';

/** The worker's other terms while they wait for the employer's answer. */
export const pendingCounterProposal = ({
  status,
  counterProposal,
}: Pick<InformalBooking, 'status' | 'counterProposal'>): CounterProposal | null =>
  status === 'PENDING' && counterProposal && !counterProposal.acceptedAt ? counterProposal : null;

/**
 * When a booking takes place and what it costs, wherever it is shown. Other terms count while they wait for the
 * employer's answer; what they leave out stays as it was asked for.
 */
export function currentTerms(
  booking: InformalBooking,
): Pick<InformalBooking, 'startDate' | 'endDate' | 'totalAmount'> {
  const {
    proposedStartDate: startDate = booking.startDate,
    proposedEndDate: endDate = booking.endDate,
    proposedRate: rate,
    proposedRateType: rateType = 'PER_SERVICE',
  } = pendingCounterProposal(booking) ?? {};
  if (rate === undefined) return { startDate, endDate, totalAmount: booking.totalAmount };
  const charged = { rate, rateType, startDate: new Date(startDate), endDate: new Date(endDate) };
  return { startDate, endDate, totalAmount: estimateBookingTotal(charged) ?? 0 };
}
