import { StyleSheet, View } from 'react-native';

import { Input } from '@/design/Input';
import { spacing } from '@/design/tokens';
import { useTranslate } from '@/i18n/LocaleProvider';

import { normalizeTime } from './area';

interface TimeRangeProps {
  /** HH:MM, or whatever of it is typed. */
  start: string;
  end: string;
  onStartChange: (time: string) => void;
  onEndChange: (time: string) => void;
  error?: string;
}

/** From when until when somebody usually works. */
export function TimeRange({ start, end, onStartChange, onEndChange, error }: TimeRangeProps) {
  const t = useTranslate();
  return (
    <View style={styles.row}>
      <Input
        {...timeField}
        label={t('onboarding.area.from')}
        placeholder="08:00"
        value={start}
        onChangeText={(typed) => onStartChange(normalizeTime(typed))}
        error={error}
      />
      <Input
        {...timeField}
        label={t('onboarding.area.to')}
        placeholder="18:00"
        value={end}
        onChangeText={(typed) => onEndChange(normalizeTime(typed))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm + 2 },
  field: { flex: 1 },
});

const timeField = {
  variant: 'filled',
  keyboardType: 'number-pad',
  maxLength: 5,
  containerStyle: styles.field,
} as const;
