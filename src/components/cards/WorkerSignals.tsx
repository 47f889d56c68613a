import { StyleSheet, View } from 'react-native';

import { Chip } from '@/design/Chip';
import { Icon } from '@/design/Icon';
import { Text } from '@/design/Text';
import { colors } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { IdentityLine } from './IdentityCard';

interface WorkerSignalsProps {
  availability: { dot: string; label: string };
  averageRating: number;
  ratingCount: number;
}

/** Whether a worker takes work now, and how they were rated; on the identity card. */
export function WorkerSignals({ availability, averageRating, ratingCount }: WorkerSignalsProps) {
  const t = useTranslate();
  return (
    <View style={styles.signals}>
      <Chip tone="onDark" {...availability} />
      <View style={styles.rating}>
        <Text variant="captionStrong" tone="inverse">
          {averageRating > 0 ? averageRating.toFixed(1) : t('worker.new')}
        </Text>
        {averageRating > 0 && <Icon name="star-solid" size={11} color={colors.lime} />}
        <IdentityLine>{`· ${ratingCount}`}</IdentityLine>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  signals: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 12,
    rowGap: 6,
    marginTop: 6,
  },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
