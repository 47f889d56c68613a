import { StyleSheet, View } from 'react-native';

import { Slider } from '@/design/Slider';
import { Text } from '@/design/Text';
import { colors, radius, spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

interface RadiusFieldProps {
  /** Whole kilometres. */
  value: number;
  onChange: (value: number) => void;
}

/** How far somebody travels for work. */
export function RadiusField({ value, onChange }: RadiusFieldProps) {
  const t = useTranslate();
  const end = (distance: number) => (
    <Text variant="micro" tone="subtle">
      {`${distance} ${t('format.km')}`}
    </Text>
  );
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Text variant="microStrong" tone="subtle" style={styles.label}>
          {t('onboarding.area.radius')}
        </Text>
        <Text variant="stat">{`${value} ${t('format.km')}`}</Text>
      </View>
      <Slider
        min={NEAREST}
        max={FARTHEST}
        value={value}
        onChange={onChange}
        color={colors.ink}
        accessibilityLabel={t('onboarding.area.radiusLabel')}
      />
      <View style={styles.row}>
        {end(NEAREST)}
        {end(FARTHEST)}
      </View>
    </View>
  );
}

const NEAREST = 1;
const FARTHEST = 30;

const styles = StyleSheet.create({
  card: {
    gap: spacing.xs,
    paddingHorizontal: 15,
    paddingVertical: 12,
    borderRadius: radius.card,
    backgroundColor: colors.surfaceSubtle,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  label: { flexShrink: 1 },
});
