import { t } from '@/i18n/t';

import { manualErrors, manualProfile, reviewedProfile, reviewErrors } from './activation';
import { EMPTY_PROFESSIONAL_DRAFT, type ProfessionalDraft } from './professional-draft';

const draft = (changes: Partial<ProfessionalDraft>) => ({ ...EMPTY_PROFESSIONAL_DRAFT, ...changes });
const basics = { title: 'Nurse', skillIds: [7], districts: ['Kicukiro', 'Gasabo'] };
const role = { title: 'Nurse', company: '', start_date: { year: '2019' }, end_date: {} };
const study = { school: 'UR', degree: 'Bachelor', field: '', startYear: '2015' };

test('all that is missing is named at once, in the order of the screen', () => {
  expect(reviewErrors(draft({ title: ' ', experiences: [role], educations: [study] }), t)).toEqual([
    'Choose your professional title.',
    'Keep at least one skill.',
    'Choose where you want to work.',
    'Finish or remove 2 incomplete entries below.',
  ]);
  expect(manualErrors(draft({ ...basics, experiences: [role] }), t)).toEqual([]); // it is not sent
});

test('a CV goes along even when it could not be read, but its history only once it was looked over', () => {
  const cv = { cvUrl: '/files/1', cvImportId: '5', bio: '  ', experiences: [role] };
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
  expect(sent(reviewedProfile(draft({ ...basics, ...cv })))).toEqual({
    ...imported,
    ...{ experiences: [role], educations: [], languages: [] },
  });
});
