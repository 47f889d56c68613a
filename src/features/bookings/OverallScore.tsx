import { StyleSheet, View } from 'react-native';

import { Squiggle } from '@/design/Squiggle';
import { StarRating } from '@/design/StarRating';
import { Text } from '@/design/Text';
import { colors, radius, spacing, tints } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

/** What the three ratings come to. */
export function OverallScore({ score }: { score: number }) {
  const t = useTranslate();
  return (
    <View style={styles.card}>
      <Squiggle placement="topRight" width={110} opacity={0.35} />
      <Text variant="displayXl" style={styles.score}>
        {score.toFixed(1)}
      </Text>
      <View style={styles.texts}>
        <Text variant="titleSm" tone="inverse">
          {t('bookings.rate.overall')}
        </Text>
        <StarRating
          size={17}
          value={score}
          accessibilityLabel={t('common.rating.outOfFive', { value: score.toFixed(1) })}
        />
        <Text variant="micro" style={styles.caption}>
          {t('bookings.rate.averaged')}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    overflow: 'hidden',
    padding: 18,
    borderRadius: radius.cardLg,
    backgroundColor: colors.ink,
  },
  score: { color: colors.lime },
  texts: { flex: 1, gap: 5 },
  caption: { color: tints.onDark72 },
});
