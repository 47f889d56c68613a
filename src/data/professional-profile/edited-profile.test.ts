import { professionalProfile } from '../../../test/records';
import { withLanguage } from './edited-profile';

test('a new language takes no other one’s place, however well both are spoken', () => {
  const french = { id: 1, languageId: 3, level: 'BEGINNER' as const, language: { name: 'French' } };
  const { languages } = withLanguage(professionalProfile({ languages: [french] }), {
    languageId: 4,
    proficiency: 'BEGINNER',
  });
  expect(languages).toMatchObject([french, { languageId: 4 }]);
});
