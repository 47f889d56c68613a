/*
 * Runs whole CVs through `readCv` and compares what comes out with short lines of text. The CVs
 * written here have tabs where a table or a margin would be; the sample files go through `textOf`
 * first. One world serves all the tests, as `readCv` only looks things up in it.
 */
import { readFileSync } from 'node:fs';

import { seedTaxonomy } from '../seed/taxonomy';
import { createWorld } from '../world';

import { readCv } from './reader';
import { textOf } from './text';

const world = createWorld({ now: Date.now, accessTokenSeconds: 900, cvPauseMs: 0 });
// `readCv` finds titles, skills and languages by their labels in this world, so the seed has to
// come before the first test. The numbers before the levels in the expected lines are the ids of
// its languages.
seedTaxonomy(world);

/** What was found, a line for each role, study and language. */
function found(cv: string) {
  // An empty fact leaves a gap: without a company two spaces follow the "@", and without a start
  // year the dash comes first. The lines for the title and the languages are there even when
  // nothing was found, but an empty bio has none.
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
  // The second nurse has no company because the point below the dates ends the search. "from 2021
  // to 2022" makes no role, as it has words on both sides. The level of Kinyarwanda comes from the
  // line below it.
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
  // The hospital is read before "Infirmière stagiaire", but the latter is known as a role, so the
  // two change places. Huye stands only among the studies and counts for want of another district.
  // Swahili has no level and is left out.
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
  // The work doesn't begin with dates, so each entry looks upwards, until it meets the dates of
  // the one before. "neza cyane" is ADVANCED because that level is tried before INTERMEDIATE,
  // which "neza" alone would match.
  expect(found(cv)).toEqual([
    'Nurse, Musanze: ',
    'Umuforomo @ Ibitaro bya Ruhengeri 2018-now',
    'Umubaruramari @ Kivu Transport Ltd 2014-2017',
    'A2 / Buforomo @ GS Musanze 2008-2014',
    '1 NATIVE, 3 ADVANCED',
  ]);
});

// With a letter above it, numbered headings, tables, a line that goes on in the next, and personal data in the profile.
test.each(['docx', 'pdf'])('a CV as most people in Rwanda write it, as .%s', async (type) => {
  Reflect.deleteProperty(globalThis, 'window'); // the phone's preset has one, and the PDF reader takes it for a browser's
  const content = readFileSync(`${__dirname}/../samples/jeannette-cv.${type}`);
  // One list holds for both types. `textOf` gives empty text for a file that it can't read, so a
  // failure there shows as missing lines here, not as an error.
  expect(found((await textOf({ type, content })).text)).toEqual([
    'Nurse, Gasabo: Microsoft Excel',
    'I am a nurse who keeps calm when a ward is full.',
    'Registered nurse @ Kibagabaga Level Two Teaching Hospital (Gasabo District) 2019-now',
    'Nurse @ Gisozi Health Center 2018-2019',
    'Advanced diploma (A1) / General Nursing and Midwifery @ Kigali Independent University (ULK) 2015-2018',
    'A2 / Biology and Chemistry @ G.S. Notre Dame 2009-2014',
    '1 ADVANCED, 2 INTERMEDIATE',
  ]);
});

test.each([
  [
    'a label before each fact',
    `
Work experience
Dates\tJanuary 2018 – present
Occupation or position held\tProject manager
Main activities and responsibilities\tPlanning, budgeting
Name and address of employer\tAmazi Meza Foundation, Kigali
Type of business or sector\tWater
Dates\t2015 – 2017
Occupation or position held\tLogistics officer
Name and address of employer\tKivu Transport Ltd
Education and training\tDates: 2010 – 2014
Title of qualification awarded\tBachelor of Science in Rural Development
Name and type of organisation providing education and training\tINES Ruhengeri
Mother tongue(s)\tKinyarwanda`,
    [
      'Project manager, : Budgeting',
      'Project manager @ Amazi Meza Foundation 2018-now',
      'Logistics officer @ Kivu Transport Ltd 2015-2017',
      'Bachelor of Science / Rural Development @ INES Ruhengeri 2010-2014',
      '',
    ],
  ],
  [
    'columns for each fact',
    `
2) WORKING EXPERIENCES
From\tTo\tOrganization\tPosition
2017\tTo date\tHuye District\tTeacher of biology
2013\t2017\tRoko Builders\tStorekeeper
3) ACADEMIC QUALIFICATIONS
Year\tSchool\tOption\tDegree
2008-2012\tUniversity of Tourism, Technology and Business\tAccounting\tBachelor’s degree
4) PROFESSIONAL TRAININGS
2014-2015\tFirst aid`,
    [
      'Teacher, Huye: First aid',
      'Teacher of biology @ Huye District 2017-now',
      'Storekeeper @ Roko Builders 2013-2017',
      'Bachelor’s degree / Accounting @ University of Tourism, Technology and Business 2008-2012',
      '',
    ],
  ],
  [
    'employers after "in", a school before the degree, and projects',
    `
A. EDUCATION
2014-2018 University of Rwanda, BBA Finance
2011-2013 : Diploma in Hotel Management, IPRC Kigali
B. WORKING EXPERIENCES
From 1st March 2019 up to date: Cashier in Umwalimu Sacco
2018-2019: Accountant in the sales department
C. PROJECTS
Savings group, 2020-2021`,
    [
      'Accountant, : ',
      'Cashier @ Umwalimu Sacco 2019-now',
      'Accountant in the sales department @  2018-2019',
      'BBA / Finance @ University of Rwanda 2014-2018',
      'Diploma / Hotel Management @ IPRC Kigali 2011-2013',
      '',
    ],
  ],
  [
    'studies and work in French, and a life in the profile',
    `
I. PROFIL
Né le 2 septembre 1988 à Huye. Marié, 2 enfants. J’aime enseigner.
II- EXPERIENCES PROFESSIONNELLES
2013 jusqu’aujourd’hui : Enseignant à l’Ecole Primaire de Tumba
III- DIVERS
2019 – 2020 : Chorale
IV- ETUDES FAITES
De 2008 à 2012 : Licence (A0) en Mathématiques, Université du Rwanda
Fait à Kigali, le 3 mars 2026`,
    [
      'Teacher, : Mathematics',
      'J’aime enseigner.',
      'Enseignant @ Ecole Primaire de Tumba 2013-now',
      'Licence (A0) / Mathématiques @ Université du Rwanda 2008-2012',
      '',
    ],
  ],
])('%s', (_what, cv, lines) => {
  // In the table with columns, the line of heads is dropped and the degree in the last cell moves
  // to the front: "Bachelor’s degree, Accounting" is then split at the comma. "in" parts a role
  // from its employer only before an organisation, so the sales department stays in the title.
  // Projects and "DIVERS" have dates but make no roles, and a place of birth is no district to
  // live in.
  expect(found(cv)).toEqual(lines);
});
