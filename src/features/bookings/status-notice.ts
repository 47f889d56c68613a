import type { InformalBooking } from '@/data/bookings/records';
import type { BannerTone } from '@/design/Banner';
import type { Translate } from '@/i18n/keys';

import type { BookingSide } from './actions-for';

/** How a booking ended, as one of its parties reads it; null while it goes on. */
export function statusNotice(
  booking: InformalBooking,
  side: BookingSide,
  t: Translate,
): { message: string; tone: BannerTone } | null {
  const isEmployer = side === 'employer';
  switch (booking.status) {
    case 'COMPLETED':
      if (!booking.markedAsPaid) return { tone: 'neutral', message: t('bookings.notice.unpaid') };
      return {
        tone: 'success',
        message: t(isEmployer ? 'bookings.notice.paidByYou' : 'bookings.notice.paidByClient'),
      };
    case 'DECLINED':
      return {
        tone: 'neutral',
        message:
          booking.declineReason ||
          t(isEmployer ? 'bookings.notice.declinedByWorker' : 'bookings.notice.declinedByYou'),
      };
    case 'CANCELLED':
      return {
        tone: 'neutral',
        message:
          booking.cancellationReason ||
          t(isEmployer ? 'bookings.notice.cancelledByYou' : 'bookings.notice.cancelledByClient'),
      };
    case 'EXPIRED':
      return { tone: 'neutral', message: t('bookings.notice.expired') };
    case 'DISPUTED':
      return { tone: 'error', message: t('bookings.notice.disputed') };
    default:
      return null;
  }
}
