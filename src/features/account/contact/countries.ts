import type { Locale } from '@/i18n/t';

import { countryRows } from './country-rows';

/** A country or region that a phone number can belong to. */
export interface Country {
  /** Upper case; unique. */
  iso2: string;
  name: string;
  nameFr: string;
  /** With its "+". Several regions may share one. */
  dialCode: string;
}

/** In English order. */
export const COUNTRIES: readonly Country[] = countryRows.map(([iso2, name, nameFr, dialCode]) => ({
  iso2,
  name,
  nameFr,
  dialCode,
}));

export const COUNTRIES_BY_ISO2: ReadonlyMap<string, Country> = new Map(
  COUNTRIES.map((country) => [country.iso2, country]),
);

export const DEFAULT_COUNTRY_ISO2 = 'RW';

/** Kinyarwanda has no names of its own in the table. */
export const countryName = ({ name, nameFr }: Country, locale: Locale) => (locale === 'fr' ? nameFr : name);
