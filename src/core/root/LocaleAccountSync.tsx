import { useEffect } from 'react';

import { useSession } from '@/core/session/useSession';
import { useLocale } from '@/i18n/LocaleProvider';
import { SUPPORTED_LOCALES } from '@/i18n/t';

/** Takes the account's language when none was ever chosen on this phone. */
export function LocaleAccountSync() {
  const { chosen, setLocale } = useLocale();
  const { user } = useSession();
  const preferred = SUPPORTED_LOCALES.find((locale) => locale === user?.preferredLocale);
  useEffect(() => {
    if (chosen === false && preferred) setLocale(preferred);
  }, [chosen, preferred, setLocale]);
  return null;
}
