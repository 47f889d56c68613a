import { plain, type Line } from './lines';

/**
 * What the owner of a CV says of themselves, without what nobody wants to publish: many begin their profile with
 * their birth, family, papers and contacts.
 */
export const aboutIn = (lines: Line[]) =>
  lines
    .flatMap(({ text }) => text.split(/(?<=[.!?]) /))
    .filter((sentence) => !isPersonal(plain(sentence)))
    .join(' ');

const isPersonal = (sentence: string) =>
  FACT.test(sentence) || STATEMENTS.some((kind) => kind.test(sentence));

const facts = `names? surname noms? prenoms? amazina izina father mother pere mere birth naissance sexe? gender igitsina
  age marital civil irangamimerere nationality nationalite citizenship ubwenegihugu religion idini id passport identity
  identite indangamuntu address adresse residence province district sector cell village akarere umurenge tel phone
  telephone telefone mobile e-?mail`;
/** "Place of birth: …", "Marital status | …" */
const FACT = new RegExp(`^[^:|]{0,30}\\b(?:${facts.split(/\s+/).join('|')})\\b[^:|]{0,30}[:|]`);

const STATEMENTS = [
  /@|\+?\d[\d ]{8,}/,
  /\bborn\b|date of birth|\bnee? (?:le|a|en) |\b[ny]avu(?:ts|ki)/,
  /\b\d\d years old|\baged? (?:of )?\d\d|\bagee? de \d|\bimyaka \d\d y'amavuko/,
  /\bmarried\b|\bmariee?\b|\bcelibataire|\bdivorce|\bwidow|\bsingle\W*$|\b[na]r?ubatse\b|\bingaragu\b/,
];
