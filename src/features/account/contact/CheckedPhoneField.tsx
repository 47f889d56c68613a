import { useState } from 'react';

import { useTranslate } from '@/i18n/LocaleProvider';

import { phoneErrorMessage, PhoneField } from './PhoneField';
import { parseE164 } from './phone-rules';

interface CheckedPhoneFieldProps {
  value: string;
  onChangeText: (phone: string) => void;
  /** From the first press of the main button on: the field says what is wrong with its number. */
  isChecked: boolean;
  /** The server's objection, for a number that looks right. */
  error?: string;
  hint?: string;
  autoFocus?: boolean;
}

/** The phone number of an account. */
export function CheckedPhoneField({ isChecked, error, ...field }: CheckedPhoneFieldProps) {
  const t = useTranslate();
  const [iso2, setIso2] = useState(() => parseE164(field.value).iso2);
  const problem = isChecked ? phoneErrorMessage(t, field.value, iso2) : undefined;
  return (
    <PhoneField
      {...field}
      variant="filled"
      label={t('phone.label')}
      onCountryChange={setIso2}
      error={problem ?? error}
    />
  );
}
