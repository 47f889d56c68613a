import type { ScreeningQuestion } from '@/data/jobs/records';

/** The chosen option of each question, by all that the question says: to a changed one nobody has given an answer. */
export type Answers = Partial<Record<string, string>>;

export const answerTo = (question: ScreeningQuestion, answers: Answers) => answers[JSON.stringify(question)];

export const withAnswer = (question: ScreeningQuestion, value: string, answers: Answers): Answers => ({
  ...answers,
  [JSON.stringify(question)]: value,
});

interface ScreeningAnswer {
  questionIndex: number;
  answer: string;
}

/** The answers as they are sent; undefined until every question has one. */
export function toScreeningAnswers(
  questions: readonly ScreeningQuestion[],
  answers: Answers,
): ScreeningAnswer[] | undefined {
  const given = questions.map((question, questionIndex) => ({
    questionIndex,
    answer: answerTo(question, answers) ?? '',
  }));
  return given.every(({ answer }) => answer) ? given : undefined;
}

export const answeredCount = (questions: readonly ScreeningQuestion[], answers: Answers) =>
  questions.filter((question) => answerTo(question, answers)).length;
