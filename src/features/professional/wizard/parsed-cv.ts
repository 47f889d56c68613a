import type { CvParseResult } from '@/data/cv/records';

import type { ProfessionalDraft } from './professional-draft';

/**
 * What the reading of a CV changes in the draft. It takes the place of an earlier one; but what its owner has
 * chosen by hand stays where the CV has nothing better.
 */
export function withParsedCv(
  own: ProfessionalDraft,
  { parsingAvailable, parsedData, ...result }: CvParseResult,
): Partial<ProfessionalDraft> {
  const {
    location: { district },
    ...read
  } = parsedData;
  const { title, categoryId, skillIds, districts } = own;
  const isChosen = categoryId !== null && !parsingAvailable;
  const isPlaceRead = district && (parsingAvailable || !districts.length);
  return {
    source: 'cv_import',
    cvUrl: result.cvUrl,
    cvImportId: result.cvImportId,
    fileName: own.file?.name ?? result.fileName,
    failureClass: result.failureClass,
    parseError: result.error,
    ...read,
    ...(isChosen ? { title, skillIds } : { categoryId: null }),
    districts: isPlaceRead ? [district] : districts,
  };
}
