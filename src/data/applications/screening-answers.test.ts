import { answeredCount, toScreeningAnswers, withAnswer } from './screening-answers';

const question = (text: string, ...labels: string[]) => ({
  question: text,
  options: labels.map((label, index) => ({ value: 'ab'[index]!, label })),
});
const licence = question('Have you a driving licence?', 'Yes', 'No');
const nights = question('Can you work at night?', 'Yes', 'No');
const answers = withAnswer(nights, 'a', withAnswer(licence, 'b', {}));

test.each([
  ['as it was answered', [licence, nights], ['b', 'a']],
  ['in another order', [nights, licence], ['a', 'b']],
  ['with another question', [licence, question('Can you work on Sundays?', 'Yes', 'No')], 1],
  ['with its options swapped', [question(licence.question, 'No', 'Yes'), nights], 1],
  ['without questions', [], []],
])('a job %s', (_, questions, expected) => {
  const sent = Array.isArray(expected)
    ? expected.map((answer, questionIndex) => ({ questionIndex, answer }))
    : undefined;
  expect(toScreeningAnswers(questions, answers)).toEqual(sent);
  expect(answeredCount(questions, answers)).toBe(Array.isArray(expected) ? expected.length : expected);
});
