// The lines of a CV, and under which heading each stands.

export interface Line {
  text: string;
  /** As it is compared: without accents and capitals. Each letter has the same place as in `text`. */
  plain: string;
  /** One of a list, such as a duty. */
  isPoint: boolean;
  under: Section;
}

export const plain = (text: string) =>
  text
    .replace(/[–—]/g, '-')
    .replace(/’/g, "'")
    .replace(/[^ -~]/g, (letter) => letter.normalize('NFD')[0]!)
    .toLowerCase();

/** Where a heading names several, the first of these counts: "Parcours scolaire" is no work. */
const headings = {
  study: `academic academique amashuri diplomes education educational etudes formation qualifications scolaire
    schooling studies`,
  languages: 'indimi language languages langues linguistiques',
  work: `akazi background employment experience experiences history imirimo internship internships parcours stages
    uburambe volunteer volunteering`,
  about: 'about objective objectives profil profile propos resume summary',
  other: `abantu achievements amahugurwa attributes biodata certificates certifications competences computer conduire
    contact declaration details divers driving formations hobbies identification identite informatique information
    interests loisirs projects projets referees reference references skills training trainings ubumenyi umwirondoro`,
};
/** Words that stand beside them, as in "My work experience". */
const besides = `a and attended avuga azi banzi bazi bwite career connaissances core data de et faites faits in
  informations kazi key knowledge licence license literacy me mu mvuga my nakoze nize nvuga of other permis personal
  personnel personnelles personnes persons proficiency professional professionnel professionnelle professionnelles
  professionnels record spoken technical the work working yakoze yize`;
/** "I certify that …", "Fait à Huye, le …" */
const CLOSING =
  /^(?:done at|fait a|bikorewe|i,? .*(?:hereby|certify that|declare that)|je .*(?:certifie|declare))\b/;

export type Section = keyof typeof headings;

/** "II. EXPERIENCE PROFESSIONNELLE:" opens the work; what stands above the first heading belongs to "other". */
export function linesOf(content: string): Line[] {
  let under: Section = 'other';
  return textsOf(content).flatMap((text, index) => {
    const line = lineOf(text);
    const [first = '', ...beside] = line.text.split(' | ');
    // "Work experience | 2019 – 2022 …", but not "Internship | 2018"
    const isEntry = beside.length > 0 && /^(?:internship|training|volunteer)$/i.test(first);
    const heading = headingOf({ ...line, plain: plain(first) }, index === 0);
    if (!heading || isEntry) return [{ ...line, under }];
    under = heading;
    return beside.length ? [{ ...lineOf(beside.join(' | ')), under }] : [];
  });
}

const textsOf = (content: string) =>
  content
    .normalize('NFC')
    .split('\n')
    .map((line) =>
      line
        .replace(/\t| {3,}/g, ' | ')
        .replace(/\s+/g, ' ')
        .replace(/^[ |]+|[ |]+$/g, ''),
    )
    .filter(Boolean);

const BULLET = /^[•●▪◦*\uf0a7\uf0b7-] ?/;
const ROMAN = /^(?:I{1,3}|IV|VI{0,3}|IX) ?[.):/-]+ ?(?=\p{Lu}{2}|\p{Lu}\p{Ll})/u;
const NUMBER = /^(?:\d{1,2}|[A-H]) ?(?:[.)]+ ?(?=\p{L}{2})|[.)]+ (?=\d{4})|[-/] ?(?=\p{Lu}{3}))/u;

function lineOf(line: string) {
  const point = line.replace(BULLET, '');
  const text = point.replace(ROMAN, '').replace(NUMBER, '');
  return { text, plain: plain(text), isPoint: point !== line, isNumbered: ROMAN.test(point) };
}

/** "III. Divers" is a heading, whatever it says. */
function headingOf(
  { plain: line, isNumbered }: ReturnType<typeof lineOf>,
  isFirst: boolean,
): Section | undefined {
  if (CLOSING.test(line)) return 'other';
  if (/[\d@]/.test(line) || line.length > 60) return undefined;
  if (isFirst && line === 'resume') return 'other'; // what the whole paper is called
  return isNumbered ? (namedIn(line, headings) ?? 'other') : namedIn(line, headings, besides);
}

/** Which of these a text names; the first one counts. With `besides`, it may hold no words but those. */
export function namedIn<Kind extends string>(
  line: string,
  kinds: Record<Kind, string>,
  besides?: string,
): Kind | undefined {
  const words = line.match(/[a-z]+/g) ?? [];
  const has = (list: string, word: string) => list.split(/\s+/).includes(word);
  const names = Object.keys(kinds) as Kind[];
  const isKnown = (word: string) => has(besides!, word) || names.some((name) => has(kinds[name], word));
  if (besides && !words.every(isKnown)) return undefined;
  return names.find((name) => words.some((word) => has(kinds[name], word)));
}
