import { SegmentedControl } from '@/design/SegmentedControl';
import type { PlainKey } from '@/i18n/keys';
import { useTranslate } from '@/i18n/LocaleProvider';

import { CheckedPhoneField } from './CheckedPhoneField';
import { isEmail } from './email-rules';
import { EmailField } from './EmailField';

export type ContactMethod = 'phone' | 'email';

interface ContactFieldProps {
  method: ContactMethod;
  onChoose: (method: ContactMethod) => void;
  phone: string;
  onPhone: (phone: string) => void;
  email: string;
  onEmail: (email: string) => void;
  /** From the first press of the main button on: the field says what is wrong with the contact. */
  isChecked: boolean;
  autoFocus?: boolean;
  textKeys?: Record<ContactMethod | 'invalidEmail', PlainKey>;
}

/** Takes a phone number or an e-mail address, whichever the person chooses. */
export function ContactField({
  method,
  onChoose,
  phone,
  onPhone,
  email,
  onEmail,
  isChecked,
  autoFocus,
  textKeys = TEXT_KEYS,
}: ContactFieldProps) {
  const t = useTranslate();
  return (
    <>
      <SegmentedControl
        variant="ink"
        options={[
          { value: 'phone', label: t(textKeys.phone), icon: 'phone-bold' },
          { value: 'email', label: t(textKeys.email), icon: 'letter-linear' },
        ]}
        value={method}
        onChange={onChoose}
      />
      {method === 'phone' ? (
        <CheckedPhoneField value={phone} onChangeText={onPhone} isChecked={isChecked} autoFocus={autoFocus} />
      ) : (
        <EmailField
          value={email}
          onChangeText={onEmail}
          error={isChecked && !isEmail(email) ? t(textKeys.invalidEmail) : undefined}
          autoFocus={autoFocus}
        />
      )}
    </>
  );
}

const TEXT_KEYS = {
  phone: 'phone.methodPhone',
  email: 'phone.methodEmail',
  invalidEmail: 'email.invalid',
} as const;
