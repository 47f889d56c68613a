import type { InformalBooking } from '@/data/bookings/records';

/** A booking as stored: people, job and ratings are looked up when it is sent. */
export type Booking = Omit<InformalBooking, 'employer' | 'worker' | 'job' | 'ratings' | 'rate'>;

export interface Rating {
  id: number;
  bookingId: number;
  /** The worker profile's id. */
  workerId: number;
  fromUserId: number;
  rating: number;
  review?: string;
  tags: string[];
  createdAt: string;
}

export const workTables = () => ({
  bookings: new Map<number, Booking>(),
  ratings: new Map<number, Rating>(),
});
