import type { CvData, CvParseResult } from '@/data/cv/records';

import { withParsedCv } from './parsed-cv';
import { EMPTY_PROFESSIONAL_DRAFT, type ProfessionalDraft } from './professional-draft';

const file = { uri: 'file:///cache/1', name: 'scan.jpg', type: 'image/jpeg' };
const nothing = { title: '', skillIds: [], extractedSkills: [], bio: '', experiences: [], educations: [] };
const chosen = { title: 'Nurse', categoryId: 4, skillIds: [7], districts: ['Huye', 'Gasabo'] };

const after = (
  own: Partial<ProfessionalDraft>,
  parsingAvailable: boolean,
  read: Partial<CvData>,
  result: Partial<CvParseResult> = {},
) => {
  const draft = { ...EMPTY_PROFESSIONAL_DRAFT, file, ...own };
  const parsedData = { ...nothing, languages: [], location: {}, ...read };
  return { ...draft, ...withParsedCv(draft, { ...result, parsingAvailable, parsedData }) };
};

test('what a CV says takes the place of an earlier one and of what was chosen', () => {
  const read = { title: 'Driver', skillIds: [1, 2], location: { district: 'Rubavu' } };
  const result = { fileName: 'my%20scan.jpg' };
  expect(after({ ...chosen, bio: 'Old', failureClass: 'empty' }, true, read, result)).toMatchObject({
    ...{ title: 'Driver', categoryId: null, skillIds: [1, 2], districts: ['Rubavu'], bio: '' },
    ...{ source: 'cv_import', fileName: 'scan.jpg', failureClass: undefined },
  });
});

test('a CV that can’t be read takes nothing away that its owner has chosen', () => {
  const result = { failureClass: 'empty', cvUrl: '/files/1' };
  expect(after(chosen, false, { location: { district: 'Rubavu' } }, result)).toMatchObject({
    ...chosen,
    ...result,
  });
  expect(after({ title: 'Driver', skillIds: [1] }, false, {})).toMatchObject({ title: '', skillIds: [] });
});
