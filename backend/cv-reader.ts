import { entriesIn, type Entry } from './cv-history';
import { linesOf, plain, sectionsOf, type Line } from './cv-lines';
import { DISTRICTS, DISTRICTS_BY_PROVINCE } from './places';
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
export function readCv(world: World, content: string): CvData {
  const text = linesOf(content)
    .map((line) => line.plain)
    .join('\n');
  const { about, work, study, languages, other } = sectionsOf(content);
  const categories = [...world.categories.values()];
  const titles = categories.filter(({ type }) => type === 'professional');
  const taught = new Set(titles.flatMap(({ skillIds }) => skillIds));
  const skills = [...world.skills.values()].filter(
    ({ id, labels }) => taught.has(id) && placeOf(text, labels) >= 0,
  );
  const isRole = (name: string) => categories.some(({ labels }) => placeOf(plain(name), labels) >= 0);
  const isQualification = (name: string) => QUALIFICATION.test(plain(name));
  return {
    title: earliest(titles, ({ labels }) => placeOf(text, labels))?.labels.en ?? '',
    skillIds: skills.map(({ id }) => id),
    extractedSkills: skills.map(({ labels }) => labels.en),
    bio: about
      .filter((line) => !CONTACT.test(line.plain))
      .map((line) => line.text)
      .join(' '),
    experiences: entriesIn(work, { singleYears: false, isWhat: isRole, isPlace }).map(experienceOf),
    educations: entriesIn(study, { singleYears: true, isWhat: isQualification, isPlace }).map(educationOf),
    languages: languagesIn(languages.length ? languages : other, world),
    location: { district: earliest(DISTRICTS, (name) => placeIn(text, name)) ?? '' },
  };
}

const CONTACT = /@|\+?\d[\d ]{8,}/;
const QUALIFICATION =
  /^(?:a[0-2]\b|bachelor|baccalaureat|b[as]c?\b|certificat|diplom|doctor|impamyabumenyi|licence|m[as]c?\b|master|phd)|\b(?:certificate|degree|diploma)\b/;

const places = ['Rwanda', 'Kigali', ...Object.keys(DISTRICTS_BY_PROVINCE), ...DISTRICTS].map(plain);
const isPlace = (name: string) => places.includes(plain(name).replace(/ (?:city|district|province)$/, ''));

const experienceOf = ({ what, where, startYear, endYear, isCurrent }: Entry): SentExperience => ({
  title: what,
  company: where,
  start_date: { year: startYear },
  end_date: isCurrent ? {} : { year: endYear },
  is_current: isCurrent,
});

/** "Bachelor of Science in Nursing" says the field after "in", "Master of Laws" after "of". */
function educationOf({ what, where, startYear, endYear, isCurrent }: Entry): SentEducation {
  const [, degree = what, field = ''] =
    /^(.+?) (?:in|en|mu) (.+)$/i.exec(what) ?? /^(.+?) of (.+)$/i.exec(what) ?? [];
  return {
    degree,
    field,
    school: where,
    startYear,
    endYear: isCurrent ? undefined : endYear,
    current: isCurrent,
  };
}

const levels = {
  NATIVE: /native|mother tongue|maternelle|kavukire/,
  ADVANCED: /fluent|advanced|excellent|courant|avance|neza cyane/,
  INTERMEDIATE: /intermedia|good|bon niveau|neza/,
  BEGINNER: /basic|beginner|notions|debutant|gahoro|gake/,
};

/** A language counts with the level that stands beside or below it: it goes into the profile as it is. */
function languagesIn(lines: Line[], world: World): SentLanguage[] {
  const known = [...world.languages.values()];
  const parts = lines.flatMap((line) => line.plain.split(/[,;|•]/));
  const levelIn = (part = '') =>
    (Object.keys(levels) as (keyof typeof levels)[]).find((level) => levels[level].test(part));
  return known.flatMap(({ id, labels }) => {
    const index = parts.findIndex((part) => placeOf(part, labels) >= 0);
    if (index < 0) return [];
    const next = parts[index + 1] ?? '';
    const isOther = known.some((language) => placeOf(next, language.labels) >= 0);
    const proficiency = levelIn(parts[index]) ?? (isOther ? undefined : levelIn(next));
    return proficiency ? [{ languageId: id, proficiency }] : [];
  });
}

const earliest = <Row>(rows: Row[], placeFor: (row: Row) => number): Row | undefined =>
  rows
    .map((row) => ({ row, place: placeFor(row) }))
    .filter(({ place }) => place >= 0)
    .sort((a, b) => a.place - b.place)[0]?.row;

/** Where a thing is first named, in any of the languages; -1 if nowhere. */
const placeOf = (text: string, labels: Labels) =>
  earliest(
    Object.values(labels).map((label) => placeIn(text, label)),
    (place) => place,
  ) ?? -1;

/** Whole words only, also for a woman: "Infirmière", "Représentante commerciale". */
function placeIn(text: string, words: string) {
  const forms = plain(words)
    .replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
    .replace(/[a-z]+/g, (word) => (word.endsWith('eur') ? `${word.slice(0, -1)}(?:re?|se)` : `${word}e?`))
    .replace(/ /g, '\\s+');
  return text.search(new RegExp(`(?<![a-z\\d])${forms}(?![a-z\\d])`));
}
