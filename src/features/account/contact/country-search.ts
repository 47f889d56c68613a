import type { Locale } from '@/i18n/t';

import { COUNTRIES, type Country } from './countries';

/** The whole table, by the names that the list shows. */
export function countriesInOrder(locale: Locale): readonly Country[] {
  if (locale !== 'fr') return COUNTRIES;
  const { compare } = new Intl.Collator('fr');
  return [...COUNTRIES].sort((one, other) => compare(one.nameFr, other.nameFr));
}

/** By a part of the name, in either language, a part of the calling code, or the region's two letters. */
export function searchCountries(countries: readonly Country[], text: string): readonly Country[] {
  const query = text.trim().toLowerCase();
  if (!query) return countries;
  return countries.filter(
    ({ iso2, name, nameFr, dialCode }) =>
      [name, nameFr, dialCode].some((known) => known.toLowerCase().includes(query)) ||
      iso2.toLowerCase() === query,
  );
}
