import type { Translate } from '@/i18n/keys';

/** Below it an applicant is turned away for good. The server does the scoring. */
const SCREENING_PASS_PERCENT = 50;

/** The chosen option of each question, by the question's place in the list. */
export type Answers = Partial<Record<number, string>>;

interface ScreeningAnswer {
  questionIndex: number;
  answer: string;
}

/** The answers as they are sent; undefined until every question has one. */
export function toScreeningAnswers(answers: Answers, count: number): ScreeningAnswer[] | undefined {
  const given = Array.from({ length: count }, (_, questionIndex) => ({
    questionIndex,
    answer: answers[questionIndex] ?? '',
  }));
  return given.every(({ answer }) => answer) ? given : undefined;
}

export const answeredCount = (answers: Answers, count: number) =>
  Array.from({ length: count }, (_, index) => answers[index]).filter(Boolean).length;

export const screeningWarning = (count: number, t: Translate) =>
  t('jobs.screening.warning', { count, pass: SCREENING_PASS_PERCENT });
