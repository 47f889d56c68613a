import type { Translate } from '@/i18n/keys';
import type { Locale } from '@/i18n/t';

/** Why no jobs are recommended, and what there will be here. */
export function emptyMessage(
  role: string | undefined,
  hasApplications: boolean,
  t: Translate,
  locale: Locale,
): string {
  const named = locale === 'en' && role ? `${article(role)} ${role}` : role;
  const matched = named
    ? t('dashboard.recommended.noneAs', { role: named })
    : t('dashboard.recommended.none');
  return t(hasApplications ? 'dashboard.recommended.checkBack' : 'dashboard.recommended.firstApply', {
    matched,
  });
}

/** "a" or "an", by the letters: "an accountant", "a UX designer", "an HR officer". */
export function article(text: string): 'a' | 'an' {
  const [word = ''] = text.trim().split(/\s+/);
  const isAcronym = word.length > 1 && word === word.toUpperCase() && /^[A-Z]/.test(word);
  return (isAcronym ? /^[AEFHILMNORSX]/ : /^[aeiou]/i).test(word) ? 'an' : 'a';
}
