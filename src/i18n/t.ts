import type { Translate } from './keys';
import { catalogOf } from './loaded-catalogs';
import { withFrenchBlanks } from './unbroken';

/** In the order in which the language choice shows them. */
export const SUPPORTED_LOCALES = ['en', 'rw', 'fr'] as const;
export type Locale = (typeof SUPPORTED_LOCALES)[number];
export const DEFAULT_LOCALE: Locale = 'en';

export const LOCALE_LABELS: Record<Locale, { name: string; native: string; iso2: string; greeting: string }> =
  {
    en: { name: 'English', native: 'English', iso2: 'US', greeting: 'Hello' },
    rw: { name: 'Kinyarwanda', native: 'Ikinyarwanda', iso2: 'RW', greeting: 'Muraho' },
    fr: { name: 'French', native: 'Français', iso2: 'FR', greeting: 'Bonjour' },
  };

export const isLocale = (value: unknown): value is Locale =>
  SUPPORTED_LOCALES.some((locale) => locale === value);

let activeLocale: Locale = DEFAULT_LOCALE;

export const getActiveLocale = (): Locale => activeLocale;

/** For the locale provider alone: screens would not hear of it. */
export function setActiveLocale(locale: Locale): void {
  activeLocale = locale;
}

/** The tag for the platform's own formatting; `english` picks a kind of English, as "en-GB" for "6 Jan". */
export const intlLocale = (english = 'en'): string => (activeLocale === 'en' ? english : activeLocale);

type Params = Record<string, string | number>;

/** The text in the active language, for code that draws nothing. What is drawn asks `useTranslate()`. */
export const t = ((key: string, params?: Params) => translate(activeLocale, key, params)) as Translate;

/** Falls back to English, then to the key itself. */
export function translate(locale: Locale, key: string, params?: Params): string {
  const own = textIn(locale, key, params?.count);
  const text =
    (locale === 'fr' ? own && withFrenchBlanks(own) : own) ?? textIn('en', key, params?.count) ?? key;
  if (!params) return text;
  return text.replace(/{{(\w+)}}/g, (placeholder, name: string) => String(params[name] ?? placeholder));
}

function textIn(locale: Locale, key: string, count: unknown): string | undefined {
  const catalog = catalogOf(locale);
  if (typeof count !== 'number') return leaf(catalog, key);
  const isOne = locale === 'fr' ? Math.abs(count) < 2 : count === 1;
  return (
    leaf(catalog, key + (isOne ? '_one' : '_other')) ?? leaf(catalog, `${key}_other`) ?? leaf(catalog, key)
  );
}

function leaf(catalog: object, key: string): string | undefined {
  let node: unknown = catalog;
  for (const name of key.split('.')) {
    if (typeof node !== 'object' || node === null) return undefined;
    node = (node as Record<string, unknown>)[name];
  }
  return typeof node === 'string' ? node : undefined;
}
