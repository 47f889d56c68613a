import type { BookingStatus, InformalBooking } from '@/data/bookings/records';

import { pendingCounterProposal } from './counter-proposal';

export type BookingSide = 'worker' | 'employer';

/** Asks the server for another status. */
export type BookingMove = 'ACCEPT' | 'DECLINE' | 'START' | 'MARK_COMPLETE' | 'CONFIRM_COMPLETE' | 'CANCEL';
export type BookingAction = BookingMove | 'MARK_PAID' | 'COUNTER' | 'ACCEPT_COUNTER' | 'RATE' | 'SEE_REVIEW';

export const ACTION_TARGET = {
  ACCEPT: 'ACCEPTED',
  DECLINE: 'DECLINED',
  START: 'IN_PROGRESS',
  MARK_COMPLETE: 'AWAITING_CONFIRMATION',
  CONFIRM_COMPLETE: 'COMPLETED',
  CANCEL: 'CANCELLED',
} as const satisfies Record<BookingMove, BookingStatus>;

/** What the booking offers one of its two parties. The server has the last word on each of them. */
export const actionsFor = (booking: InformalBooking, side: BookingSide): BookingAction[] =>
  side === 'worker' ? workerActions(booking) : employerActions(booking);

function workerActions(booking: InformalBooking): BookingAction[] {
  switch (booking.status) {
    case 'PENDING':
      return pendingCounterProposal(booking) ? [] : ['DECLINE', 'COUNTER', 'ACCEPT'];
    case 'ACCEPTED':
      return ['START'];
    case 'IN_PROGRESS':
      return ['MARK_COMPLETE'];
    case 'COMPLETED':
      return booking.ratings.length ? ['SEE_REVIEW'] : [];
    default:
      return [];
  }
}

function employerActions(booking: InformalBooking): BookingAction[] {
  switch (booking.status) {
    case 'PENDING':
      return pendingCounterProposal(booking) ? ['ACCEPT_COUNTER', 'CANCEL'] : ['CANCEL'];
    case 'ACCEPTED':
      return ['CANCEL'];
    case 'AWAITING_CONFIRMATION':
      return ['CONFIRM_COMPLETE'];
    case 'COMPLETED':
      return [
        ...(booking.ratings.length ? [] : ['RATE' as const]),
        ...(booking.markedAsPaid ? [] : ['MARK_PAID' as const]),
      ];
    default:
      return [];
  }
}
