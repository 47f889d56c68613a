import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { InformalBooking } from '@/data/bookings/records';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { bookingReference } from './booking-reference';

interface BookingHeaderProps {
  booking: Pick<InformalBooking, 'id' | 'serviceLabel'>;
  title: string;
  onBack: () => void;
  backLabel?: string;
  /** At the right end of the row. */
  action?: ReactNode;
  /** Below the row. */
  children?: ReactNode;
}

/** A ready-made top for a screen about a booking, in the older kit. */
export function BookingHeader({ booking, title, onBack, backLabel, action, children }: BookingHeaderProps) {
  const t = useTranslate();
  return (
    <designV1.HeroSurface orb={{ size: 140, right: -30, top: -55 }} style={styles.surface}>
      <View style={styles.row}>
        <designV1.IconButton
          name="arrow-left-linear"
          variant="plain"
          tone={designV1.colors.white}
          accessibilityLabel={backLabel ?? t('common.goBack')}
          onPress={onBack}
          style={styles.back}
        />
        <View style={styles.titles}>
          <designV1.Text variant="title" tone="inverse">
            {title}
          </designV1.Text>
          <designV1.Text variant="caption" style={styles.reference}>
            {`${bookingReference(booking)} · ${booking.serviceLabel}`}
          </designV1.Text>
        </View>
        {action}
      </View>
      {children}
    </designV1.HeroSurface>
  );
}

const styles = StyleSheet.create({
  surface: { paddingBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  back: { backgroundColor: designV1.tints.onDark12 },
  titles: { flex: 1 },
  reference: { color: designV1.tints.onDark72 },
});
