import { shuffle, toColumns } from './mosaic';

test('shuffling draws from all that is left', () => {
  const letters = ['a', 'b', 'c', 'd'];
  expect(shuffle(letters, () => 0)).toEqual(['b', 'c', 'd', 'a']);
  expect(shuffle(letters, () => 0.999)).toEqual(letters);
});

test.each([
  ['', []],
  ['a', ['aaaaaa', 'aaaaaa', 'aaaaaa']],
  ['abcde', ['adbeca', 'becadb', 'cadbec']],
  ['abcdefghijklmnopqrs', ['adgjmps', 'behknq', 'cfilor']],
])('"%s" fills the columns %j', (people, columns) => {
  expect(toColumns([...people]).map((column) => column.join(''))).toEqual(columns);
});
