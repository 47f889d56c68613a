import { basicsErrors, remainingErrors, yearsTyped } from './basics';

const complete = {
  name: 'Aline Keza',
  title: 'Plumber',
  categoryId: 3,
  bio: `  ${'x'.repeat(40)} `,
  yearsExperience: '0',
  photoUri: null,
};
const empty = {
  name: ' ',
  title: '',
  categoryId: null,
  bio: 'x'.repeat(39),
  yearsExperience: '',
  photoUri: null,
};

test.each([
  [{}, false, []],
  [empty, false, ['name', 'title', 'bio', 'years']],
  [{ yearsExperience: '' }, true, ['years', 'noSkill']],
  [{ title: '', bio: '' }, true, ['noSkill', 'bio']],
])('%j without skills: %s is refused for %j', (changes, hasNoSkill, errors) => {
  expect(basicsErrors({ ...complete, ...changes }, hasNoSkill)).toEqual(errors);
});

test('an error leaves when its own field is right, and that of a trade with another trade', () => {
  const errors = basicsErrors(empty, true);
  expect(remainingErrors(errors, empty, { name: 'A' })).toEqual(['noSkill', 'bio', 'years']);
  expect(remainingErrors(errors, empty, { bio: 'short' })).toEqual(errors);
  expect(remainingErrors(errors, empty, { title: 'Painter', categoryId: 4 })).toEqual([
    'name',
    'bio',
    'years',
  ]);
});

test.each([
  ['007', '00'],
  ['1a23', '12'],
  ['-5', '5'],
])('%s typed into the years stays as %s', (typed, kept) => {
  expect(yearsTyped(typed)).toBe(kept);
});
