import type { PublicWorker } from '@/core/worker/records';
import type { BookingRequest } from '@/data/bookings/service';
import type { Translate } from '@/i18n/keys';

export interface BookingFormValue {
  /** Absent for a worker without services. */
  offeringId?: number;
  /** The ISO text of its local midnight. */
  day: string;
  /** HH:MM. */
  time: string;
  hours: number;
  location: string;
  notes: string;
}

export type BookingFormErrors = Partial<Record<'offeringId' | 'day' | 'time' | 'location', string>>;

/** In the order of the fields. */
export function bookingFormErrors(
  { offeringId, day, time, location }: BookingFormValue,
  worker: Pick<PublicWorker, 'serviceOfferings'>,
  t: Translate,
): BookingFormErrors {
  return {
    ...(worker.serviceOfferings.length && !offeringId && { offeringId: t('bookings.book.errors.service') }),
    ...(!day && { day: t('bookings.book.errors.day') }),
    ...(!time && { time: t('bookings.book.errors.time') }),
    ...(!location.trim() && { location: t('bookings.book.errors.location') }),
  };
}

interface Slot {
  startDate: Date;
  endDate: Date;
}

export const bookingRequest = (
  { offeringId, location, notes }: BookingFormValue,
  workerId: number,
  { startDate, endDate }: Slot,
  contactNumber?: string | null,
): BookingRequest => ({
  workerId,
  serviceOfferingId: offeringId,
  startDate: startDate.toISOString(),
  endDate: endDate.toISOString(),
  location: location.trim(),
  employerContactNumber: contactNumber || undefined,
  notes: notes.trim() || undefined,
});
