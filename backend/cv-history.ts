import type { Line } from './cv-lines';

/** A role or a study: what stands by its dates. */
export interface Entry {
  /** The role or the qualification, and where that was; either may be empty. */
  what: string;
  where: string;
  startYear: string;
  endYear: string;
  isCurrent: boolean;
}

const MONTHS = `
  jan(?:uary|v|vier)? feb(?:ruary)? fev(?:r|rier)? mar(?:ch|s)? apr(?:il)? avr(?:il)? ma[iy] june? juin july? juil(?:let)?
  aug(?:ust)? aout sept?(?:ember|embre)? oct(?:ober|obre)? nov(?:ember|embre)? dec(?:ember|embre)?
  mutarama gashyantare werurwe mata gicurasi kamena nyakanga kanama nzeri ukwakira ugushyingo ukuboza`;
const MONTH = `\\b(?:${MONTHS.trim().split(/\s+/).join('|')})\\.?`;
const YEAR = `(?:${MONTH} |\\b[\\d/.]{2,6}[/.])?\\b((?:19|20)\\d\\d)\\b`;
const NOW = "present|now|today|date|current|aujourd'hui|(?:a )?ce jour|ubu";
const PERIOD = new RegExp(
  `(?:\\b(?:from|de) )?(?:(\\b(?:since|depuis|kuva)|${MONTH} ?-) ?)?${YEAR}(?: ?(?:-|to|a|au|kugeza) ?(?:${YEAR}|(?:kugeza )?(${NOW})))?`,
);

/** "2019 – 2022", "Since March 2019", "Jun – Aug 2021"; also "2016" alone, the year in which a study ended. */
function periodIn({ plain }: Line) {
  const found = PERIOD.exec(plain);
  if (!found) return undefined;
  const [text, before, first = '', last, now] = found;
  const from = found.index;
  const to = from + text.length;
  if (/[a-z] $/.test(plain.slice(0, from)) && /^ [a-z]/.test(plain.slice(to))) return undefined; // inside a sentence

  const isInOneYear = before?.endsWith('-');
  const isSpan = !!(before || last || now);
  return {
    ...{ from, to, isSpan, isCurrent: !!now || (!!before && !last && !isInOneYear) },
    startYear: isSpan ? first : '',
    endYear: last ?? (isSpan && !isInOneYear ? '' : first),
  };
}

interface EntryRules {
  /** Whether a year alone dates an entry. */
  singleYears: boolean;
  /** Tells a role or qualification for certain; else the first of two texts is taken for it. */
  isWhat: (text: string) => boolean;
  isPlace: (text: string) => boolean;
}

/**
 * One entry for each line with dates. What these don't have beside them stands in the next lines when the section
 * begins with dates, and in those before when it doesn't. Dates in brackets close an entry that has one line.
 */
export function entriesIn(lines: Line[], { singleYears, isWhat, isPlace }: EntryRules): Entry[] {
  const periods = lines.map((line) => {
    const period = periodIn(line);
    return period && (period.isSpan || singleYears) ? period : undefined;
  });
  return lines.flatMap(({ text }, index) => {
    const period = periods[index];
    if (!period) return [];
    const { from, to, isSpan: _, ...dates } = period;
    const partsOf = (part: string) =>
      part
        .split(BETWEEN)
        .map(trimmed)
        .filter((name) => name && !isPlace(name));

    let parts = [text.slice(0, from), text.slice(to)].flatMap(partsOf);
    const step = periods[0] ? 1 : -1;
    for (let next = index + step; parts.length < 2 && text[from - 1] !== '('; next += step) {
      const line = lines[next];
      if (!line || periods[next] || line.isPoint) break;
      parts = step > 0 ? [...parts, ...partsOf(line.text)] : [...partsOf(line.text), ...parts];
    }
    const [first = '', ...others] = parts;
    const rest = others.join(', ');
    const isTurned = rest && !isWhat(first) && isWhat(rest);
    return [{ what: isTurned ? rest : first, where: isTurned ? first : rest, ...dates }];
  });
}

/** "Nurse at …", "Infirmière à l’Hôpital …", "Umuforomo muri …", "Nurse | …", "Nurse, …". */
const BETWEEN =
  / (?:at|chez|muri) | (?:au|à|à la) (?=\p{Lu})| mu (?=[Bb]itaro|[Kk]igo)| à l’(?=\p{Lu})| ?[|·] ?| [–—-] |, /u;

const trimmed = (part: string) => part.replace(/^[\s,:;()|–—-]+|[\s,:;()|–—-]+$/g, '');
