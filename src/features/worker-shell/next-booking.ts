import type { InformalBooking } from '@/data/bookings/records';

/** The booking that the worker has to attend next, or attends now. Equal starts keep the order of the list. */
export function nextWorkerBooking(
  bookings: readonly InformalBooking[],
  now = Date.now(),
): InformalBooking | null {
  const ahead = bookings.filter(
    ({ status, endDate }) =>
      (status === 'ACCEPTED' || status === 'IN_PROGRESS') && Date.parse(endDate) >= now,
  );
  if (!ahead.length) return null;
  return ahead.reduce((next, each) =>
    Date.parse(each.startDate) < Date.parse(next.startDate) ? each : next,
  );
}
