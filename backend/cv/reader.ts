import { aboutIn } from './about';
import { entriesIn, isOrganisation, type Entry } from './history';
import { linesOf, plain, type Line, type Section } from './lines';
import { DISTRICTS, DISTRICTS_BY_PROVINCE } from '../places';
import type { SentEducation, SentExperience, SentLanguage } from '../domains/professional-profile';
import type { Labels } from '../tables/taxonomy';
import type { World } from '../world';

/** What a CV says, in the form in which a profile is activated. */
interface CvData {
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
  const lines = linesOf(content);
  const under = (section: Section) => lines.filter((line) => line.under === section);
  const textOf = (some: Line[]) => some.map((line) => line.plain).join('\n');
  const text = textOf(lines.filter((line) => !ADDRESSEE.test(line.plain))).replace(EXCEL, 'microsoft excel');

  const categories = [...world.categories.values()];
  const titles = categories.filter(({ type }) => type === 'professional');
  const taught = new Set(titles.flatMap(({ skillIds }) => skillIds));
  const skills = [...world.skills.values()].filter(
    ({ id, labels }) => taught.has(id) && placeOf(text, labels) >= 0,
  );
  const isRole = (name: string) =>
    ROLE.test(plain(name)) || categories.some(({ labels }) => placeOf(plain(name), labels) >= 0);
  const isQualification = (name: string) => QUALIFICATION.test(plain(name));
  const roles = entriesIn(under('work'), { singleYears: false, isWhat: isRole, isPlace });
  const studies = entriesIn(under('study'), { singleYears: true, isWhat: isQualification, isPlace });

  // What somebody does now counts before what they were, and where they live before where they went to school.
  const now = roles.filter((role) => role.isCurrent).map((role) => plain(role.what));
  const places = lines.filter((line) => line.under !== 'study' && !BIRTH.test(line.plain));
  return {
    title: earliest(titles, ({ labels }) => placeOf([...now, text].join('\n'), labels))?.labels.en ?? '',
    skillIds: skills.map(({ id }) => id),
    extractedSkills: skills.map(({ labels }) => labels.en),
    bio: aboutIn(under('about')),
    experiences: roles.map(experienceOf),
    educations: studies.map(educationOf),
    languages: languagesIn(under(under('languages').length ? 'languages' : 'other'), world),
    location: {
      district: earliest(DISTRICTS, (name) => placeIn(textOf([...places, ...under('study')]), name)) ?? '',
    },
  };
}

/** A letter may stand above the CV: "To the Head Teacher" makes nobody a teacher. */
const ADDRESSEE = /^to ?(?::|the |mr|dr|whom)/;
const BIRTH = /\bborn\b|\bbirth|naissance|\bnee? (?:le|a|en) |\b[ny]avu(?:ts|ki)/;
/** "Ms Word, Excel" */
const EXCEL = /(?<=\b(?:ms|word|access|powerpoint|office)[ ,/&]+(?:and |et )?)excel\b/g;

const QUALIFICATION =
  /^(?:a[0-2]\b|bachelor|baccalaureat|b[as]c?\b|[bm]ba\b|certificat|diplom|doctor|impamyabumenyi|licence|m[as]c?\b|master|phd)|\b(?:certificate|degree|diploma)\b/;

/** What people work as beside the professions that can be chosen. */
const occupations = `accountant agent analyst assistant attendant bursar caissiere? cashier chauffeur chef clerk comptable
  consultant coordinator developer director driver engineer enumerator guard head headmaster intern lecturer manager
  mechanic nurse officer operator pharmacist receptionist researcher responsable secretaire secretary stagiaire
  storekeeper supervisor teacher technician technicien teller trainee trainer tutor volunteer waiter waitress`;
const ROLE = new RegExp(
  `^ushinzwe |\\b(?:${occupations.split(/\s+/).join('|')})(?: (?:of|for|in|de|en)\\b.*)?$`,
);

const places = ['Rwanda', 'Kigali', ...Object.keys(DISTRICTS_BY_PROVINCE), ...DISTRICTS].map(plain);
const isPlace = (name: string) => places.includes(plain(name).replace(/ (?:city|province)$/, ''));

/** "Site engineer in CRBC Ltd", but not "Nurse in the maternity ward". */
function experienceOf({ what, where, startYear, endYear, isCurrent }: Entry): SentExperience {
  const parts = where ? null : /^(.+?) in (.+)$/i.exec(what);
  const [, title = what, company = where] = parts && isOrganisation(parts[2]) ? parts : [];
  return {
    title,
    company,
    start_date: { year: startYear },
    end_date: isCurrent ? {} : { year: endYear },
    is_current: isCurrent,
  };
}

/** "Bachelor of Science in Nursing" says the field after "in", "Master of Laws" after "of", "A2 Accounting" and "BBA Finance" at once. */
function educationOf({ what, where, startYear, endYear, isCurrent }: Entry): SentEducation {
  const [, degree = what, field = ''] =
    /^(.+?)(?:,| in| en| mu) (.+)$/i.exec(what) ??
    /^(.+?) of (.+)$/i.exec(what) ??
    /^(A[0-2]|[BM](?:A|BA|Sc)) (?!certificate|diploma|level)(.+)$/i.exec(what) ??
    [];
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
  ADVANCED:
    /fluent|advanced|excellent|proficient|very good|courant|avance|tres b(?:ien|on)|neza cyane|\bc[12]\b/,
  INTERMEDIATE: /intermedia|good|medium|moderate|moyen|bien|bon\b|neza|\bb[12]\b/,
  BEGINNER: /basic|beginner|elementary|fair|little|notions|debutant|peu|buhoro|gahoro|gake|\ba[12]\b/,
};

/** A language counts with the level that stands beside or below it: it goes into the profile as it is. */
function languagesIn(lines: Line[], world: World): SentLanguage[] {
  const known = [...world.languages.values()];
  const parts = lines.flatMap((line) =>
    line.plain
      .replace(/^([^|]*(?:mother tongue|maternelle)[^|]*) \| /, '$1: ') // a label, not the level of the language above
      .replace('kiswahili', 'swahili')
      .split(/[,;|•]/),
  );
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
