import type { CounterProposal, InformalBooking } from '@/data/bookings/records';

/** The worker's other terms while they wait for the employer's answer. */
export const pendingCounterProposal = ({
  status,
  counterProposal,
}: Pick<InformalBooking, 'status' | 'counterProposal'>): CounterProposal | null =>
  status === 'PENDING' && counterProposal && !counterProposal.acceptedAt ? counterProposal : null;
