import { t } from '@/i18n/t';

import { inOneLine, jobCompanyName, jobType } from './job-labels';
import { matchLabel } from './job-match';
import { partitionSkills, skillsCaption } from './job-skills';

test.each([
  [' full-time', 'Full-time', 'success'],
  ['Full Time', 'Full-time', 'success'],
  ['INTERNSHIP', 'Internship', 'info'],
  ['PART_TIME', 'PART TIME', 'neutral'],
  [undefined, '', 'neutral'],
])('the type %j reads %j', (type, label, tone) => {
  expect(jobType(type, t)).toEqual({ label, tone });
});

test('a job without a company is its poster’s', () => {
  const user = { name: 'Olivier' };
  expect(jobCompanyName({ user }, t)).toBe('Olivier');
  expect(jobCompanyName({ user: { name: '' } }, t)).toBe('Norvelith employer');
  expect(inOneLine('Olivier', ' ', undefined, ' Huye ')).toBe('Olivier · Huye');
});

test.each([
  [0.85, 'Strong match'],
  [0.8499, 'Good match'],
  [0.6, 'Good match'],
  [0.4, 'Partial match'],
  [0.3999, 'Weak match'],
])('a score of %d is a %s', (score, label) => {
  expect(matchLabel(score, t)).toBe(label);
});

test('skills are the same however they are written', () => {
  const { matched, missing } = partitionSkills(['SQL', 'Excel '], ['excel', 'Word']);
  expect({ matched, missing }).toEqual({ matched: ['Excel '], missing: ['SQL'] });
  expect(skillsCaption(1, 2, t)).toBe('you have 1 of 2 required skills.');
  expect(skillsCaption(0, 2, t)).toBe('you have none of the 2 listed skills.');
  expect(skillsCaption(0, 0, t)).toBeNull();
});
