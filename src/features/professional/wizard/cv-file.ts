import { CV_MAX_BYTES, CV_MIME_TYPES } from '@/data/cv/service';
import type { Translate } from '@/i18n/keys';
import type { PickedDocument } from '@/platform/pick-document';

import type { CvFile } from './professional-draft';

const EXTENSIONS = ['.pdf', '.docx', '.jpg', '.jpeg', '.png', '.webp'];
const MEGABYTE = 1024 * 1024;

/** The picked document as a CV, or why it can't be one. Phones often know no type, so that the name counts too. */
export function checkedCv(
  { uri, name = 'cv', mimeType = '', size = 0 }: PickedDocument,
  t: Translate,
): { file: CvFile; error?: undefined } | { file?: undefined; error: string } {
  const extension = /\.[^.]*$/.exec(name)?.[0].toLowerCase() ?? '';
  if (!CV_MIME_TYPES.includes(mimeType) && !EXTENSIONS.includes(extension)) {
    return { error: t('proOnboarding.dropzone.wrongType') };
  }
  if (size > CV_MAX_BYTES) {
    return { error: t('proOnboarding.dropzone.tooLarge', { size: Math.round(size / MEGABYTE) }) };
  }
  return { file: { uri, name, type: mimeType || 'application/octet-stream' } };
}
