import { en } from './catalogs/en';
import { fr } from './catalogs/fr';
import { rw } from './catalogs/rw';
import type { Locale } from './t';

// Functions, so that a catalog is read when its language is first shown.
const catalogs: Record<Locale, () => object> = { en: () => en, fr: () => fr, rw: () => rw };

export const catalogOf = (locale: Locale): object => catalogs[locale]();

/** Nothing to wait for: the phone holds all three. */
export const loadCatalog = (_locale: Locale): Promise<void> | undefined => undefined;
