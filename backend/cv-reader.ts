import { DISTRICTS } from './places';
import type { SentEducation, SentExperience, SentLanguage } from './domains/professional-profile';
import type { Labels } from './tables/taxonomy';
import type { World } from './world';

/** What a CV says, in the form in which a profile is activated. */
export interface CvData {
  title: string;
  skillIds: number[];
  extractedSkills: string[];
  bio: string;
  experiences: SentExperience[];
  educations: SentEducation[];
  languages: SentLanguage[];
  location: { district: string };
}

/** Finds what the text names outright; what it leaves open stays empty, for its owner to fill in. */
export function readCv(world: World, text: string): CvData {
  const lines = text.split('\n').map((line) => line.replace(/\s+/g, ' ').trim());
  const sections = sectionsOf(lines);
  const titles = [...world.categories.values()].filter(({ type }) => type === 'professional');
  const taught = new Set(titles.flatMap(({ skillIds }) => skillIds));
  const skills = [...world.skills.values()].filter(
    ({ id, labels }) => taught.has(id) && placeOf(text, labels) >= 0,
  );
  return {
    title: earliest(text, titles)?.labels.en ?? '',
    skillIds: skills.map(({ id }) => id),
    extractedSkills: skills.map(({ labels }) => labels.en),
    bio: sections.about.join(' '),
    experiences: sections.work.flatMap(experienceIn),
    educations: lines.flatMap(educationIn),
    languages: [...world.languages.values()].flatMap(({ id, labels }) => {
      const proficiency = levelOf(lines, labels);
      return proficiency ? [{ languageId: id, proficiency }] : [];
    }),
    location: { district: DISTRICTS.find((district) => placeIn(text, district) >= 0) ?? '' },
  };
}

const headings = {
  about: /^(profile|summary|about me|profil|à propos|résumé|umwirondoro)$/i,
  work: /^(work |professional )?(experience|history)$|^employment( history)?$|^expériences?( professionnelles?)?$/i,
  other:
    /^(education|skills|languages|contact|references|certificates|formation|compétences|langues|références)$/i,
};

function sectionsOf(lines: string[]) {
  const sections = { about: [] as string[], work: [] as string[], other: [] as string[] };
  let current: keyof typeof sections = 'other';
  for (const line of lines) {
    const heading = (Object.keys(headings) as (keyof typeof headings)[]).find((name) =>
      headings[name].test(line),
    );
    if (heading) current = heading;
    else if (line) sections[current].push(line);
  }
  return sections;
}

const PERIOD = /^(.+?),? \((\d{4}) ?[–—-] ?(\d{4}|present|now|today|aujourd[’']hui|à ce jour|ubu)\)$/i;
const DEGREE =
  /^(bachelor|master|diploma|certificate|licence|doctorate|doctorat|phd|advanced diploma|diplôme|a[012]\b)/i;

/** "Accountant at Umurava Ltd (2019 – 2022)"; a line without an employer leaves it empty. */
function experienceIn(line: string): SentExperience[] {
  const [, role = '', start = '', end = ''] = PERIOD.exec(line) ?? [];
  if (!role || DEGREE.test(role)) return [];
  const [title = '', company = ''] = role.split(/ (?:at|chez) /i);
  const is_current = !/^\d/.test(end);
  return [
    { title, company, start_date: { year: start }, end_date: is_current ? {} : { year: end }, is_current },
  ];
}

/** "Bachelor in Finance, University of Rwanda (2015 – 2018)". */
function educationIn(line: string): SentEducation[] {
  const [, study = '', startYear = '', end = ''] = PERIOD.exec(line) ?? [];
  if (!DEGREE.test(study)) return [];
  const [qualification = '', school = ''] = study.split(/, (.+)/);
  const [degree = '', field = ''] = qualification.split(/ (?:in|of|en) (.+)/i);
  const current = !/^\d/.test(end);
  return [{ degree, field, school, startYear, endYear: current ? undefined : end, current }];
}

const levels = {
  NATIVE: /native|mother tongue|langue maternelle|kavukire/i,
  ADVANCED: /fluent|advanced|excellent|courant|avancé/i,
  INTERMEDIATE: /intermediate|good|intermédiaire|bon niveau/i,
  BEGINNER: /basic|beginner|notions|débutant/i,
};

/** A language counts with the level that stands beside it: it goes into the profile as it is. */
function levelOf(lines: string[], labels: Labels) {
  const part = lines
    .flatMap((line) => line.split(/[,;|•]/))
    .find((text) => placeOf(text, labels) >= 0 && isLevel(text));
  return part && (Object.keys(levels) as (keyof typeof levels)[]).find((level) => levels[level].test(part));
}

const isLevel = (text: string) => Object.values(levels).some((level) => level.test(text));

const earliest = <Row extends { labels: Labels }>(text: string, rows: Row[]) =>
  rows
    .map((row) => ({ row, place: placeOf(text, row.labels) }))
    .filter(({ place }) => place >= 0)
    .sort((a, b) => a.place - b.place)[0]?.row;

/** Where a thing is first named, in any of the languages; -1 if nowhere. */
function placeOf(text: string, labels: Labels) {
  const places = Object.values(labels).map((label: string) => placeIn(text, label));
  return places.reduce((first, place) => (place >= 0 && (first < 0 || place < first) ? place : first), -1);
}

/** Whole words only. */
function placeIn(text: string, words: string) {
  const escaped = words.replace(/[.*+?^${}()|[\]\\]/g, '\\$&').replace(/ /g, '\\s+');
  return text.search(new RegExp(`(?<![\\p{L}\\d])${escaped}(?![\\p{L}\\d])`, 'iu'));
}
