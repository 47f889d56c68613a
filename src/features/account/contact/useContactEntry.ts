import { useState } from 'react';

import type { ContactMethod } from './ContactField';
import { isEmail } from './email-rules';
import { isValidPhone } from './phone-rules';

/** A phone number or an e-mail address, while it is being entered in a `ContactField`. */
export function useContactEntry(initialMethod: ContactMethod, known = '') {
  const [method, setMethod] = useState(initialMethod);
  const [phone, setPhone] = useState(method === 'phone' ? known : '');
  const [email, setEmail] = useState(method === 'email' ? known : '');
  const [isChecked, setChecked] = useState(false);
  return {
    field: { method, phone, onPhone: setPhone, email, onEmail: setEmail, isChecked },
    choose: (chosen: ContactMethod) => {
      setMethod(chosen);
      setChecked(false);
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
