import type { CounterProposal, InformalBooking } from '@/data/bookings/records';

import { estimateBookingTotal } from './estimate';

/** The worker's other terms while they wait for the employer's answer. */
export const pendingCounterProposal = ({
  status,
  counterProposal,
}: Pick<InformalBooking, 'status' | 'counterProposal'>): CounterProposal | null =>
  status === 'PENDING' && counterProposal && !counterProposal.acceptedAt ? counterProposal : null;

/** What the job costs on the worker's terms. Who suggests another time only wants the same for it. */
export function counterTotal(
  { proposedRate: rate, proposedRateType: rateType = 'PER_SERVICE', ...terms }: CounterProposal,
  { totalAmount, ...booked }: Pick<InformalBooking, 'startDate' | 'endDate' | 'totalAmount'>,
): number {
  if (rate === undefined) return totalAmount;
  const startDate = new Date(terms.proposedStartDate ?? booked.startDate);
  const endDate = new Date(terms.proposedEndDate ?? booked.endDate);
  return estimateBookingTotal({ rate, rateType, startDate, endDate }) ?? 0;
}

/** What a booking costs, or would cost on the terms that wait for the employer's answer. */
export const currentAmount = (booking: InformalBooking): Pick<InformalBooking, 'totalAmount'> => {
  const proposal = pendingCounterProposal(booking);
  return { totalAmount: proposal ? counterTotal(proposal, booking) : booking.totalAmount };
};
