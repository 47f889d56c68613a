import { jobListPage, pageResult } from './paging';

const rows = ['a', 'b'];

test.each([
  ['in the middle', 1, { page: 1, lastPage: 3, total: 25 }, { page: 1, nextPage: 2, total: 25 }],
  ['the last', 2, { page: 2, lastPage: 2, total: 12 }, { page: 2, nextPage: null, total: 12 }],
  ['without its number', 3, { lastPage: 5, total: 50 }, { page: 3, nextPage: 4, total: 50 }],
  ['of an empty list', 1, { page: 1, lastPage: 0, total: 0 }, { page: 1, nextPage: null, total: 0 }],
  ['without any page data', 4, {}, { page: 4, nextPage: null, total: 2 }],
])('a page %s', (_which, requested, block, expected) => {
  expect(pageResult(rows, requested, block)).toEqual({ items: rows, ...expected });
});

test('a list of jobs may come without its page block', () => {
  expect(jobListPage({ data: rows }, 1)).toEqual({ items: rows, page: 1, nextPage: null, total: 2 });
});
