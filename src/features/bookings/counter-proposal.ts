import type { CounterProposal, InformalBooking } from '@/data/bookings/records';

import { estimateBookingTotal } from './estimate';

/** The worker's other terms while they wait for the employer's answer. */
export const pendingCounterProposal = ({
  status,
  counterProposal,
}: Pick<InformalBooking, 'status' | 'counterProposal'>): CounterProposal | null =>
  status === 'PENDING' && counterProposal && !counterProposal.acceptedAt ? counterProposal : null;

/** What the job costs on the worker's terms. */
export const counterTotal = ({
  proposedRate: rate,
  proposedRateType: rateType,
  proposedStartDate,
  proposedEndDate,
}: CounterProposal): number | null =>
  estimateBookingTotal({
    rate,
    rateType,
    startDate: new Date(proposedStartDate),
    endDate: new Date(proposedEndDate),
  });

/** What a booking costs, or would cost on the terms that wait for the employer's answer. */
export const currentAmount = (booking: InformalBooking): Pick<InformalBooking, 'totalAmount'> => {
  const proposal = pendingCounterProposal(booking);
  return { totalAmount: proposal ? (counterTotal(proposal) ?? 0) : booking.totalAmount };
};
