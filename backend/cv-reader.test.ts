import { readCv } from './cv-reader';
import { seedTaxonomy } from './seed/taxonomy';
import { createWorld } from './world';

const world = createWorld({ now: Date.now, accessTokenSeconds: 900, cvPauseMs: 0 });
seedTaxonomy(world);

/** What was found, a line for each role, study and language. */
function found(cv: string) {
  const { title, location, bio, extractedSkills, experiences, educations, languages } = readCv(world, cv);
  return [
    `${title}, ${location.district}: ${extractedSkills.join(', ')}`,
    ...(bio ? [bio] : []),
    ...experiences.map(
      ({ title: role, company, start_date, end_date, is_current }) =>
        `${role} @ ${company} ${start_date.year}-${is_current ? 'now' : end_date.year}`,
    ),
    ...educations.map(
      ({ degree, field, school, startYear, endYear, current }) =>
        `${degree} / ${field} @ ${school} ${startYear}-${current ? 'now' : endYear}`,
    ),
    languages.map(({ languageId, proficiency }) => `${languageId} ${proficiency}`).join(', '),
  ];
}

test('dates at the margin, the employer below, and points that are no employers', () => {
  const cv = `
CURRICULUM VITAE
Marie Uwase
Registered Nurse
Kicukiro, Kigali
Tel: +250 788 123 456
PERSONAL PROFILE
Nurse with seven years in hospitals.
marie@example.com
WORK EXPERIENCE
Staff Nurse\tJanuary 2020 – Present
King Faisal Hospital, Kigali
• Patient care on a ward of 30 beds
• Trained 4 nurses from 2021 to 2022 in first aid
Nurse\t03/2017 – 12/2019
• Vaccination
Volunteer\tJun – Aug 2016
Red Cross, Gasabo
EDUCATION AND TRAINING
Bachelor of Science in Nursing, University of Rwanda, 2016
LANGUAGES
Kinyarwanda
Mother tongue
English: fluent`;
  expect(found(cv)).toEqual([
    'Nurse, Kicukiro: First aid, Patient care, Vaccination',
    'Nurse with seven years in hospitals.',
    'Staff Nurse @ King Faisal Hospital 2020-now',
    'Nurse @  2017-2019',
    'Volunteer @ Red Cross 2016-2016',
    'Bachelor of Science / Nursing @ University of Rwanda -2016',
    '1 NATIVE, 2 ADVANCED',
  ]);
});

test('a woman’s titles, accents left out, and the employer or school first', () => {
  const cv = `
Clarisse Umutoni, infirmière diplômée
EXPERIENCE PROFESSIONNELLE :
Depuis mars 2019 : Infirmière au CHUK
De 2016 à 2018
Hôpital de Masaka
Infirmière stagiaire
Soins aux patients
Parcours scolaire
2013 - 2016
Université du Rwanda, Huye
Licence en Sciences infirmières
Langues
Français (courant) ; anglais (notions), swahili`;
  expect(found(cv)).toEqual([
    'Nurse, Huye: Patient care',
    'Infirmière @ CHUK 2019-now',
    'Infirmière stagiaire @ Hôpital de Masaka 2016-2018',
    'Licence / Sciences infirmières @ Université du Rwanda 2013-2016',
    '2 BEGINNER, 3 ADVANCED',
  ]);
});

test('dates below each role', () => {
  const cv = `
UMWIRONDORO
Amazina: Vestine Mukandori
Telefone: 0788 222 333
UBURAMBE MU KAZI
Umuforomo
Ibitaro bya Ruhengeri
Mutarama 2018 – kugeza ubu
Umubaruramari muri Kivu Transport Ltd
2014 – 2017
AMASHURI NIZE
A2 mu Buforomo
GS Musanze
2008 – 2014
INDIMI
Ikinyarwanda: kavukire
Igifaransa: neza cyane`;
  expect(found(cv)).toEqual([
    'Nurse, Musanze: ',
    'Umuforomo @ Ibitaro bya Ruhengeri 2018-now',
    'Umubaruramari @ Kivu Transport Ltd 2014-2017',
    'A2 / Buforomo @ GS Musanze 2008-2014',
    '1 NATIVE, 3 ADVANCED',
  ]);
});
