import type { UseMutationResult } from '@tanstack/react-query';
import { useState } from 'react';

import type { ContactMethod } from './ContactField';
import { isEmail } from './email-rules';
import { isValidPhone } from './phone-rules';

/**
 * A phone number or an e-mail address, while it is being entered in a `ContactField`. What the server objected to
 * when it was sent no longer stands once it is changed.
 */
export function useContactEntry(
  sending: Pick<UseMutationResult, 'isError' | 'reset'>,
  initialMethod: ContactMethod,
  known = '',
) {
  const [method, setMethod] = useState(initialMethod);
  const [phone, setPhone] = useState(method === 'phone' ? known : '');
  const [email, setEmail] = useState(method === 'email' ? known : '');
  const [isChecked, setChecked] = useState(false);
  const edit =
    <Value>(set: (value: Value) => void) =>
    (value: Value) => {
      set(value);
      if (sending.isError) sending.reset();
    };
  const choose = (chosen: ContactMethod) => {
    setMethod(chosen);
    setChecked(false);
  };
  return {
    field: {
      method,
      onChoose: edit(choose),
      phone,
      onPhone: edit(setPhone),
      email,
      onEmail: edit(setEmail),
      isChecked,
    },
    startAgain: () => setChecked(false),
    /** What was entered. Without a usable contact there is none, and the field says what is wrong. */
    check: () => {
      setChecked(true);
      if (method === 'phone') return isValidPhone(phone) ? { method, contact: phone } : undefined;
      return isEmail(email) ? { method, contact: email.trim() } : undefined;
    },
  };
}
