import type { IdentityDocumentType } from '@/core/worker/records';
import type { Translate } from '@/i18n/keys';

/** In the order in which they are offered. */
export const DOCUMENT_TYPES: readonly IdentityDocumentType[] = ['NATIONAL_ID', 'PASSPORT', 'DRIVING_LICENCE'];

/** One that this version of the app doesn't know is shown by its own words. */
export function documentTypeLabel(t: Translate, type: string): string {
  const known = DOCUMENT_TYPES.find((offered) => offered === type);
  return known ? t(`worker.identity.documents.${known}`) : type.replaceAll('_', ' ').toLowerCase();
}
