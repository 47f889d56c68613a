import { HeroCard } from '@/components/HeroCard';
import { HeroCardSkeleton } from '@/components/skeleton-cards';
import { goToTab, router } from '@/core/links/links';
import { bookingAmount } from '@/data/bookings/booking-amount';
import type { InformalBooking } from '@/data/bookings/records';
import { LoadingRegion } from '@/design/LoadingRegion';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

interface NextBookingCardProps {
  /** Null when there is none, absent while nobody knows. */
  booking: InformalBooking | null | undefined;
  hasFailed: boolean;
}

/** Leads the worker's day: to the next booking, or on to work when there is none. */
export function NextBookingCard({ booking, hasFailed }: NextBookingCardProps) {
  const t = useTranslate();
  const format = useFormat();
  if (booking) {
    const { id, startDate, serviceLabel, location } = booking;
    return (
      <HeroCard
        eyebrow={format.formatWhen(startDate)}
        headline={t('home.bookingAt', { time: format.formatTimeOfDay(startDate) })}
        caption={[serviceLabel, location, bookingAmount(booking, t, format)].filter(Boolean).join(' · ')}
        accessibilityLabel={t('home.openBooking', { service: serviceLabel })}
        onPress={() => router.navigate(`/bookings/${id}`)}
      />
    );
  }
  if (booking === undefined && hasFailed) return <HeroCard headline={t('common.loadFailed')} />;
  if (booking === undefined) {
    return (
      <LoadingRegion>
        <HeroCardSkeleton />
      </LoadingRegion>
    );
  }
  const findWork = {
    actionLabel: t('home.findWork'),
    accessibilityLabel: t('home.findLocalWork'),
    onPress: () => goToTab('/(worker)/discover'),
  };
  return (
    <HeroCard
      eyebrow={t('home.noBooking.eyebrow')}
      headline={t('home.noBooking.headline')}
      caption={t('home.noBooking.caption')}
      {...findWork}
    />
  );
}
