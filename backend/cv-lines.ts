// The lines of a CV, and under which heading each stands.

export interface Line {
  text: string;
  /** As it is compared: without accents and capitals. Each letter has the same place as in `text`. */
  plain: string;
  /** One of a list, such as a duty. */
  isPoint: boolean;
}

export const plain = (text: string) =>
  text
    .replace(/[–—]/g, '-')
    .replace(/’/g, "'")
    .replace(/[^ -~]/g, (letter) => letter.normalize('NFD')[0]!)
    .toLowerCase();

const headings = {
  about: 'about objective profil profile propos resume summary',
  work: 'akazi employment experience experiences history parcours uburambe',
  study:
    'academic academique amashuri diplomes education etudes formation formations qualifications scolaire',
  languages: 'indimi languages langues',
  other:
    'certificates certifications competences conduire contact details driving hobbies interests loisirs referees references skills ubumenyi umwirondoro',
};
/** Words that stand beside them, as in "My work experience". */
const besides =
  'a and background career competencies core de et in kazi key licence license me mu my nakoze nize of permis personal personnel professional professionnel professionnelle professionnelles professionnels technical training work';

type Section = keyof typeof headings;

/** "EXPERIENCE PROFESSIONNELLE:" opens the work; what stands above the first heading belongs to "other". */
export function sectionsOf(content: string): Record<Section, Line[]> {
  const sections: ReturnType<typeof sectionsOf> = {
    about: [],
    work: [],
    study: [],
    languages: [],
    other: [],
  };
  let current: Section = 'other';
  for (const line of linesOf(content)) {
    const heading = headingOf(line);
    if (heading) current = heading;
    else sections[current].push(line);
  }
  return sections;
}

const BULLET = /^[•●▪◦*\uf0a7\uf0b7-] ?/;

export const linesOf = (content: string): Line[] =>
  content
    .normalize('NFC')
    .split('\n')
    .map((line) =>
      line
        .replace(/\t| {3,}/g, ' | ')
        .replace(/\s+/g, ' ')
        .trim(),
    )
    .filter(Boolean)
    .map((line) => {
      const text = line.replace(BULLET, '');
      return { text, plain: plain(text), isPoint: text !== line };
    });

function headingOf({ plain: line }: Line): Section | undefined {
  const words = line.match(/[a-z]+/g) ?? [];
  if (
    /[\d,.]/.test(line) ||
    !words.every((word) => ` ${besides} ${Object.values(headings).join(' ')} `.includes(` ${word} `))
  )
    return undefined;
  const opened = (Object.keys(headings) as Section[]).filter((name) =>
    words.some((word) => headings[name].split(' ').includes(word)),
  );
  return opened.includes('study') ? 'study' : opened[0]; // "Parcours scolaire" is no work
}
