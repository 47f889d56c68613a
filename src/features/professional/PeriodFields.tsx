import { StyleSheet, View } from 'react-native';

import { Switch } from '@/design/Switch';
import { Text } from '@/design/Text';
import { useTranslate } from '@/i18n/LocaleProvider';

import { YearInput } from './YearInput';

interface PeriodFieldsProps {
  start?: string;
  end?: string;
  onChangeStart: (year: string) => void;
  onChangeEnd: (year: string) => void;
  endHint?: string;
  /** "I still work here": meanwhile no end is shown, but what was typed comes back. */
  ongoing?: { label: string; value: boolean; onChange: (value: boolean) => void };
}

/** From which year to which. */
export function PeriodFields({
  start = '',
  end = '',
  onChangeStart,
  onChangeEnd,
  endHint,
  ongoing,
}: PeriodFieldsProps) {
  const t = useTranslate();
  const hasEnd = !ongoing?.value;
  return (
    <>
      <View style={styles.years}>
        <YearInput
          label={t('proOnboarding.history.startYear')}
          value={start}
          onChangeText={onChangeStart}
          style={styles.year}
        />
        <YearInput
          label={t('proOnboarding.history.endYear')}
          value={hasEnd ? end : ''}
          editable={hasEnd}
          onChangeText={onChangeEnd}
          style={[styles.year, !hasEnd && styles.without]}
        />
      </View>
      {endHint && (
        <Text variant="micro" tone="disabled" align="right" style={styles.hint}>
          {endHint}
        </Text>
      )}
      {ongoing && (
        <View style={styles.ongoing}>
          <Text variant="titleSm" style={styles.label}>
            {ongoing.label}
          </Text>
          <Switch value={ongoing.value} onChange={ongoing.onChange} accessibilityLabel={ongoing.label} />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  years: { flexDirection: 'row', alignItems: 'flex-end', gap: 12 },
  year: { flex: 1 },
  hint: { marginTop: -8 },
  without: { opacity: 0.5 },
  ongoing: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  label: { flex: 1 },
});
