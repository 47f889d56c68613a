import { StyleSheet, View } from 'react-native';

import type { BookingStatus, InformalBooking } from '@/data/bookings/records';
import { CheckDot } from '@/design/CheckDot';
import { colors } from '@/design/tokens';
import { BOOKING_LIFECYCLE, bookingLifecycleSteps } from './status';
import type { Translate } from '@/i18n/keys';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

import { StepRail, type RailStep, type StepState } from './StepRail';

export function BookingLifecycleStepper({ booking }: { booking: InformalBooking }) {
  const t = useTranslate();
  const { formatRelativeTime } = useFormat();
  return <StepRail steps={stepsOf(booking, t, formatRelativeTime)} marker={markerOf} />;
}

/** A booking that left its normal course stays at the last step that it reached. */
export function stepsOf(
  { status, statusHistory, markedAsPaid }: Pick<InformalBooking, 'status' | 'statusHistory' | 'markedAsPaid'>,
  t: Translate,
  formatTime: (timestamp: string) => string,
): RailStep[] {
  const reached =
    [...statusHistory.map((entry) => entry.status), status].findLast(isInLifecycle) ?? 'PENDING';
  return bookingLifecycleSteps(reached, t, markedAsPaid).map((step, index) => {
    const of = BOOKING_LIFECYCLE[index]!;
    const timestamp = statusHistory.findLast((entry) => entry.status === of)?.timestamp;
    if (timestamp) return { ...step, caption: formatTime(timestamp) };
    return of === reached ? { ...step, caption: t(`bookings.lifecycleHints.${of}`) } : step;
  });
}

const isInLifecycle = (status: BookingStatus): status is (typeof BOOKING_LIFECYCLE)[number] =>
  (BOOKING_LIFECYCLE as BookingStatus[]).includes(status);

const markerOf = (state: StepState) =>
  state === 'current' ? (
    <View style={styles.current}>
      <View style={styles.dot} />
    </View>
  ) : (
    <CheckDot size={24} selected={state === 'done'} />
  );

const styles = StyleSheet.create({
  current: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: colors.lime,
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.ink },
});
