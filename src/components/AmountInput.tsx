import { Input, type InputProps } from '@/design/Input';
import { useGroupedDigits } from '@/design/useGroupedDigits';
import { useFormat, useTranslate } from '@/i18n/LocaleProvider';

interface AmountInputProps extends Omit<InputProps, 'value' | 'onChange' | 'onChangeText' | 'keyboardType'> {
  /** As shown: "12,500". `parseAmount` reads it. */
  value: string;
  onChange: (amount: string) => void;
}

/** An amount in francs. It groups the digits while one types. */
export function AmountInput({ value, onChange, ...input }: AmountInputProps) {
  const t = useTranslate();
  const { formatAmountInput } = useFormat();
  const digits = useGroupedDigits({
    value,
    group: formatAmountInput,
    onType: (text) => {
      if (text.replace(/\D/g, '').length <= MOST_DIGITS) onChange(formatAmountInput(text));
    },
  });
  return (
    <Input
      prefix={t('format.currency')}
      placeholder="15,000"
      {...input}
      {...digits}
      keyboardType="number-pad"
    />
  );
}

/** More than any work costs here; from 16 digits on other ones would be stored than were typed. */
const MOST_DIGITS = 9;
