import type { Sent } from '@/core/api/sent';
import type { UserSummary } from '@/core/session/records';
import type { InformalRating, SentRating } from '@/core/worker/records';

/** Bookings of local workers, as they travel. */

export type BookingStatus =
  | 'PENDING'
  | 'ACCEPTED'
  | 'DECLINED'
  | 'CANCELLED'
  | 'EXPIRED'
  | 'IN_PROGRESS'
  | 'AWAITING_CONFIRMATION'
  | 'DISPUTED'
  | 'COMPLETED';

export type RateType = 'HOURLY' | 'DAILY' | 'PER_SERVICE';

/** What a worker suggests in place of what was asked for. */
export interface CounterTerms {
  proposedStartDate: string;
  proposedEndDate: string;
  proposedRate: number;
  proposedRateType: RateType;
  note?: string;
}

/** What is missing in it stays as it was asked for. */
export interface CounterProposal extends Partial<CounterTerms> {
  acceptedAt?: string | null;
}

export interface InformalBooking {
  id: number;
  status: BookingStatus;
  /** A user id. */
  employerId: number;
  employer: UserSummary;
  /** A worker profile's id. */
  workerId: number;
  worker: { userId: number; user: UserSummary };
  jobId?: number | null;
  job?: { id: number; title: string };
  /** The service's title, else the trade or the job's title. */
  serviceLabel: string;
  startDate: string;
  endDate: string;
  /** Whole francs; 0 when the price is told on the visit. */
  totalAmount: number;
  location: string;
  notes?: string;
  description?: string;
  /** While PENDING. */
  expiresAt?: string;
  markedAsPaid: boolean;
  declineReason?: string;
  cancellationReason?: string;
  counterProposal: CounterProposal | null;
  /** Oldest first, from PENDING on. */
  statusHistory: { status: BookingStatus; timestamp?: string }[];
  ratings: InformalRating[];
  completionPhotos: string[];
  completionNote?: string;
}

export type SentBooking = Sent<
  InformalBooking,
  'serviceLabel' | 'totalAmount' | 'statusHistory' | 'completionPhotos',
  {
    ratings?: SentRating[] | null;
    counterProposal?: Sent<CounterProposal, never, { proposedRate?: number | string | null }> | null;
  }
>;
