import { t } from '@/i18n/t';

import { manualProfile, missingFrom, reviewedProfile } from './activation';
import { EMPTY_PROFESSIONAL_DRAFT, type ProfessionalDraft } from './professional-draft';

const draft = (changes: Partial<ProfessionalDraft>) => ({ ...EMPTY_PROFESSIONAL_DRAFT, ...changes });
const basics = { title: 'Nurse', skillIds: [7], districts: ['Kicukiro', 'Gasabo'] };
const role = { title: 'Nurse', company: '', start_date: { year: '2019' }, end_date: {} };
const study = { school: 'UR', degree: 'Bachelor', field: '', startYear: '2015' };

test('all that is missing is named at once, in the order of the screen', () => {
  const incomplete = draft({ title: ' ', experiences: [role], educations: [study] });
  expect(missingFrom(incomplete, 'No skill.', t)).toEqual([
    'Choose your professional title.',
    'No skill.',
    'Choose where you want to work.',
    'Finish or remove 2 incomplete entries below.',
  ]);
  expect(missingFrom(draft(basics), 'No skill.', t)).toEqual([]);
});

test('a CV goes along even when it could not be read, and with it all that could', () => {
  const cv = { cvUrl: '/files/1', cvImportId: '5', bio: '  ' };
  const location = {
    country: 'Rwanda',
    location: 'Kicukiro',
    district: 'Kicukiro',
    districts: basics.districts,
  };
  const plain = { title: 'Nurse', skillIds: [7], location };
  const imported = { ...plain, source: 'cv_import', cvUrl: '/files/1', cvImportId: '5' };
  const sent = (body: object) => JSON.parse(JSON.stringify(body));
  expect(sent(manualProfile(draft(basics)))).toEqual({ ...plain, source: 'manual' });
  expect(sent(manualProfile(draft({ ...basics, ...cv })))).toEqual(imported);
  expect(sent(manualProfile(draft({ ...basics, ...cv, experiences: [role] })))).toEqual({
    ...imported,
    experiences: [role],
  });
  expect(sent(reviewedProfile(draft({ ...basics, ...cv })))).toEqual({
    ...imported,
    ...{ experiences: [], educations: [], languages: [] },
  });
});
