import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderRouter } from 'expo-router/testing-library';
import { useState } from 'react';

import type { EducationInput, ExperienceInput } from '@/data/professional-profile/records';
import { t } from '@/i18n/t';

import { isSubmittableEducation, rolePeriod } from './history';
import { WorkHistoryEditor } from './WorkHistoryEditor';

const role: ExperienceInput = {
  title: 'Nurse',
  company: 'Polyclinique du Lac',
  start_date: { month: 'Mar', year: '2019' },
  end_date: { year: '2021' },
  is_current: false,
};
const study: EducationInput = { school: 'UR', degree: 'Bachelor', field: 'Nursing', startYear: '2015' };

test.each([
  ['2019 — 2021', {}],
  ['2019 — present', { is_current: true }],
  ['present', { is_current: true, start_date: { year: ' ' } }],
  ['2021', { start_date: { year: '' } }],
  ['Dates not given', { start_date: undefined, end_date: undefined }],
])('the period "%s"', (period, changes) => {
  expect(rolePeriod({ ...role, ...changes } as ExperienceInput, t)).toBe(period);
});

test.each(['school', 'degree', 'field', 'startYear'])('a study needs its %s', (member) => {
  expect(isSubmittableEducation(study)).toBe(true);
  expect(isSubmittableEducation({ ...study, [member]: ' ' })).toBe(false);
});

test('an entry is completed in the sheet, and only by "Save"; the others stay as they are', async () => {
  const lists: object[] = [];
  function Review() {
    const [experiences, setExperiences] = useState([role, { ...role, title: '', company: 'Roko' }]);
    lists.push(experiences);
    return (
      <WorkHistoryEditor
        experiences={experiences}
        educations={[]}
        onChangeExperiences={setExperiences}
        onChangeEducations={() => {}}
      />
    );
  }
  renderRouter({ index: Review });
  const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  const press = (label: string) => act(async () => void fireEvent.press(screen.getByLabelText(label)));
  const incomplete = 'Untitled role. Add a role title and employer';

  await press(incomplete);
  type('Role title', 'Foreman');
  fireEvent.press(screen.getAllByLabelText('Close')[0]!);
  await act(() => new Promise((done) => setTimeout(done, 300))); // it slides out

  await press(incomplete);
  expect(screen.getByLabelText('Role title')).toHaveProp('value', '');
  type('Role title', 'Foreman');
  type('Start year', '20190');
  type('Start year', '2018');
  fireEvent.press(screen.getByLabelText('I still work here'));
  expect(screen.getByLabelText('End year')).toHaveProp('value', '');
  await press('Save role');
  expect(lists.at(-1)).toEqual([
    role,
    {
      ...role,
      title: 'Foreman',
      company: 'Roko',
      start_date: { month: 'Mar', year: '2018' },
      is_current: true,
    },
  ]);

  const at = { nativeEvent: { pageX: 330, pageY: 420 } };
  await act(async () => void fireEvent.press(screen.getByLabelText('Remove Nurse'), at));
  await act(async () => void fireEvent.press(screen.getByLabelText('Remove Foreman'), at)); // has just moved up
  expect(lists.at(-1)).toHaveLength(1);
  expect(screen.getByText('1 role')).toBeVisible();
});
