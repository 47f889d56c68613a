import { namedIn, plain, type Line } from './lines';
import { periodIn } from './period';

/** A role or a study: what stands by its dates. */
export interface Entry {
  /** The role or the qualification, and where that was; either may be empty. */
  what: string;
  where: string;
  startYear: string;
  endYear: string;
  isCurrent: boolean;
}

interface EntryRules {
  /** Whether a year alone dates an entry. */
  singleYears: boolean;
  /** Tells a role or qualification for certain; else the first text is taken for it. */
  isWhat: (text: string) => boolean;
  isPlace: (text: string) => boolean;
}

/**
 * One entry for each line with dates. What these don't have beside them stands in the next lines when the section
 * begins with dates, and in those before when it doesn't. Dates in brackets close an entry that has one line.
 */
export function entriesIn(all: Line[], { singleYears, isWhat, isPlace }: EntryRules): Entry[] {
  const lines = all.filter(({ text }) => !text.split(' | ').every((part) => labelIn(part))); // the heads of a table
  const periods = lines.map((line) => {
    const period = periodIn(line);
    return period && (period.isSpan || singleYears) ? period : undefined;
  });
  const isName = (text: string) =>
    /\p{L}/u.test(text) && !LENGTH.test(text) && labelIn(text) !== 'none' && !isPlace(text);
  const namesIn = (text: string) =>
    text.split('|').flatMap((cell) => {
      const names = cell.split(BETWEEN).map(trimmed).filter(isName);
      // "University of Tourism, Technology and Business Studies"
      return isOrganisation(names[0]) && !names.some(isWhat) ? names.join(', ') : names;
    });
  const step = periods[0] ? 1 : -1;

  return lines.flatMap(({ text }, index) => {
    const period = periods[index];
    if (!period) return [];
    const { from, to, isSpan: _, ...dates } = period;
    let names = [text.slice(0, from), text.slice(to)].flatMap(namesIn);
    const isClosed = text[from - 1] === '(';
    const isWanted = (line: string) =>
      (names.length < 2 && !isClosed) ||
      (isOrganisation(line) && !names.some(isOrganisation)) ||
      (isWhat(line) && !names.some(isWhat));

    for (let next = index + step; ; next += step) {
      const line = lines[next];
      if (!line || periods[next] || line.isPoint) break;
      const { kind, value } = labelled(line.text);
      if (kind === 'none') continue;
      if (!isWanted(value)) break;
      const isBefore = kind ? kind === 'what' : step < 0;
      names = isBefore ? [...namesIn(value), ...names] : [...names, ...namesIn(value)];
    }
    return [{ ...sorted(names, isWhat), ...dates }];
  });
}

/** Tells "Accountant, Umurava Ltd" from "Umurava Ltd, accountant". */
function sorted(names: string[], isWhat: (name: string) => boolean) {
  const what = names.findIndex(isWhat);
  if (what > 0) {
    const [where = '', ...others] = names.filter((_, index) => index !== what);
    return { what: [names[what], ...others].join(', '), where };
  }
  const place = names.findIndex((name, index) => index > 0 && isOrganisation(name));
  const end = place > 0 ? place : 1;
  return { what: names.slice(0, end).join(', '), where: names.slice(end).join(', ') };
}

const labels = {
  none: `activities annee annees business date dates duration duties from igihe level no number period periode reason
    responsibilities sector status subjects taches tasks to year years`,
  where: `company ecole employer employeur etablissement ikigo institute institution ishuri organisation organization
    school university`,
  what: `award certificate degree diploma diplome fonction job occupation position post poste qualification role title
    umwanya`,
};
const besides = `and address awarded covered de du education et for held in key leaving main name national
  obtained occupational of or principal providing s skills the training type work`;

const labelIn = (text: string) => (/\d/.test(text) ? undefined : namedIn(plain(text), labels, besides));

/** "Name of employer: Umurava Ltd". */
function labelled(text: string) {
  const [, label = '', value = ''] = /^([^:|]+) ?[:|] ?(.+)$/.exec(text) ?? [];
  const kind = labelIn(label);
  return kind ? { kind, value } : { value: text };
}

const organisations =
  `academy agency association bank banque center centre church clinic clinique college company
  cooperative district ecole ep es eto foundation fund group groupe gs hopital hospital hotel hoteli ibitaro inc ines
  institut institute iprc kaminuza koperative limited lodge ltd lycee ministry restaurant sacco sarl school society
  supermarket universite university`.split(/\s+/);

/** Names of its kind are written with a capital, unlike "at the hotel desk". */
export const isOrganisation = (text = '') =>
  (text.match(/\p{Lu}[\p{L}.]*/gu) ?? []).some((word) =>
    organisations.includes(plain(word).replace(/\./g, '')),
  );

/** "3 years 4 months", beside the dates that say so. */
const LENGTH = /^\(?\d+ (?:years?|yrs?|months?|mos?|ans?|mois)\b/i;

/** "Nurse at …", "Infirmière à l’Hôpital …", "Umuforomo muri …", "Nurse: …", "Nurse, …", but not inside brackets. */
const BETWEEN =
  /(?: (?:at|AT|chez|CHEZ|muri|MURI) | (?:au|AU|à|à la) (?=\p{Lu})| mu (?=[Bb]itaro|[Kk]igo|[Kk]arere|[Ii]shuri|[Ii]duka|[Mm]urenge)| à l’(?=\p{Lu})| as (?:an? )?| with (?=A[0-2]|Bachelor|Certificate|Diploma|Master)| ?· ?| [–—-] | ?[:,] ?(?=[\p{L}(]|$))(?![^(]*\))/u;

const trimmed = (part: string) =>
  part
    .replace(/^[\s,:;|·)–—-]+|[\s,:;|·(–—-]+$/g, '')
    .replace(/^I (?:am|was|(?:have )?worked)\b ?(?:an? )?/, '');
