import { t } from '@/i18n/t';

import { article, emptyMessage } from './recommended-text';

test.each([
  ['accountant', 'an'],
  [' Nurse', 'a'],
  ['UX designer', 'a'],
  ['HR officer', 'an'],
  ['I', 'an'],
  ['', 'a'],
])('%j takes %s', (role, expected) => {
  expect(article(role)).toBe(expected);
});

test('only English puts an article before the role', () => {
  expect(emptyMessage('UX designer', true, t, 'en')).toMatch(/^Nothing open .+ as a UX designer yet\. New/);
  expect(emptyMessage('UX designer', false, t, 'rw')).toMatch(/ as UX designer yet\. As you apply/);
  expect(emptyMessage('', false, t, 'en')).toMatch(/^Nothing open matches your skills yet\./);
});
