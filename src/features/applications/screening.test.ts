import { answeredCount, toScreeningAnswers, type Answers } from './screening';

test.each<[Answers, number, string[] | undefined, number]>([
  [{ 0: 'b', 1: 'a' }, 2, ['b', 'a'], 2],
  [{ 1: 'a' }, 2, undefined, 1],
  [{ 0: 'b', 3: 'x' }, 2, undefined, 1],
  [{ 0: '' }, 1, undefined, 0],
  [{}, 0, [], 0],
])('%j to %d questions are sent as %j', (answers, count, sent, answered) => {
  expect(toScreeningAnswers(answers, count)).toEqual(
    sent?.map((answer, questionIndex) => ({ questionIndex, answer })),
  );
  expect(answeredCount(answers, count)).toBe(answered);
});
