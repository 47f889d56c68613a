import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { fonts } from '@/design/fonts';
import { KeyboardAwareTextInput } from '@/design/KeyboardAwareTextInput';
import * as designV1 from '@/design/v1';
import { useTranslate } from '@/i18n/LocaleProvider';

import { control, useFocus } from './control';

interface OtpInputProps {
  value: string;
  onChange: (digits: string) => void;
  length?: number;
  error?: boolean;
  autoFocus?: boolean;
  /** Runs after every edit that leaves a whole code. */
  onComplete?: (code: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** Cells for the digits of a one-time code. The unseen field over them takes the taps and the digits. */
export function OtpInput({
  value,
  onChange,
  length = 6,
  error = false,
  autoFocus = true,
  onComplete,
  style,
}: OtpInputProps) {
  const t = useTranslate();
  const [focused, focus] = useFocus();
  const caret = focused ? Math.min(value.length, length - 1) : -1;

  const edit = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, length);
    onChange(digits);
    if (digits.length === length) onComplete?.(digits);
  };
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={[
            control.box,
            styles.cell,
            (value[index] || index === caret) && control.focused,
            error && control.error,
          ]}
        >
          {value[index] ? (
            <designV1.Text style={styles.digit}>{value[index]}</designV1.Text>
          ) : (
            index === caret && <View style={styles.caret} />
          )}
        </View>
      ))}
      <KeyboardAwareTextInput
        {...focus}
        value={value}
        onChangeText={edit}
        accessibilityLabel={t('otp.codeLabel')}
        autoFocus={autoFocus}
        keyboardType="number-pad"
        autoComplete="sms-otp"
        maxLength={length}
        caretHidden
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  cell: { flex: 1, height: 60, paddingHorizontal: 0, alignItems: 'center', justifyContent: 'center' },
  digit: { fontFamily: fonts.displayBold, fontSize: 24, lineHeight: 30 },
  caret: { width: 2, height: 26, backgroundColor: designV1.colors.primary },
  input: { ...StyleSheet.absoluteFill, opacity: 0 },
});
