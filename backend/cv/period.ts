/*
 * Finds the first dates in a line with one regular expression, put together from smaller patterns
 * for months, years and the words between them. It is matched against `plain`, so the patterns
 * need no accents, capitals or long dashes, and the places it finds hold for `text` too.
 */
import type { Line } from './lines';

const MONTHS = `
  jan(?:uary|v|vier)? feb(?:ruary)? fev(?:r|rier)? mar(?:ch|s)? apr(?:il)? avr(?:il)? ma[iy] june? juin july? juil(?:let)?
  aug(?:ust)? aout sept?(?:ember|embre)? oct(?:ober|obre)? nov(?:ember|embre)? dec(?:ember|embre)?
  mutarama gashyantare werurwe mata gicurasi kamena nyakanga kanama nzeri ukwakira ugushyingo ukuboza`;
const MONTH = `\\b(?:${MONTHS.trim().split(/\s+/).join('|')})\\.?`;
const DAY = '(?:\\b\\d{1,2}(?:st|nd|rd|th|er)? )?';
const YEAR = `(?:${DAY}${MONTH},?[ /-]|\\b[\\d/.]{2,6}[/.])?\\b((?:19|20)\\d\\d)\\b`;
const TO =
  "(?: ?(?:[-|]|\\b(?:up[ -]?to|to|till?|until|a|au|jusqu'(?:a|en|au)|kugeza)\\b|\\bjusqu'(?=auj)))+ ?";
const SINCE = 'since|depuis|kuva(?: mu)?';
const NOW = `(?:the )?present|now|today|(?:to)?date|current|ongoing|aujourd'hui|ce jour|nos jours|actuellement|(?:n')?ubu`;
const PERIOD = new RegExp(
  `(?:\\b(?:from|de) )?(?:(\\b(?:${SINCE})|${MONTH}${TO}) ?)?${YEAR}(?:${TO}(?:${YEAR}|(${NOW})\\b))?`,
);

/** "2019 – 2022", "Since March 2019", "Jun – Aug 2021"; also "2016" alone, the year in which a study ended. */
export function periodIn({ plain }: Line) {
  const found = PERIOD.exec(plain);
  if (!found) return undefined;
  const [text, before, first = '', last, now] = found;
  const from = found.index;
  const to = from + text.length;
  if (/[a-z] $/.test(plain.slice(0, from)) && /^ [a-z]/.test(plain.slice(to))) return undefined; // inside a sentence

  const isOpen = new RegExp(`^(?:${SINCE})$`).test(before ?? '');
  const isInOneYear = !!before && !isOpen;
  const isSpan = !!(before || last || now);
  // For "jun - aug 2016" the one year is both start and end. "since 2019" starts in 2019, is
  // current and has an empty end, and "2016" alone has an end but no start.
  return {
    ...{ from, to, isSpan, isCurrent: !!now || (isOpen && !last) },
    startYear: isSpan ? first : '',
    endYear: last ?? (isSpan && !isInOneYear ? '' : first),
  };
}
