import { StyleSheet, View } from 'react-native';

import { Input, type InputProps } from '@/design/Input';
import { spacing } from '@/design/tokens';
import { useGroupedDigits } from '@/design/useGroupedDigits';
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
      <TimeInput
        label={t('onboarding.area.from')}
        placeholder="08:00"
        value={start}
        onChange={onStartChange}
        error={error}
      />
      <TimeInput label={t('onboarding.area.to')} placeholder="18:00" value={end} onChange={onEndChange} />
    </View>
  );
}

interface TimeInputProps extends Pick<InputProps, 'label' | 'placeholder' | 'error'> {
  value: string;
  onChange: (time: string) => void;
}

function TimeInput({ value, onChange, ...input }: TimeInputProps) {
  const digits = useGroupedDigits({
    value,
    group: normalizeTime,
    onType: (text) => onChange(normalizeTime(text)),
  });
  return (
    <Input
      {...input}
      {...digits}
      variant="filled"
      keyboardType="number-pad"
      maxLength={5}
      containerStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.sm + 2 },
  field: { flex: 1 },
});
