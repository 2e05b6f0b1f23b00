import { pageStrip } from './pageStrip';

test.each([
  [1, 10, '1 2 ... 10'],
  [2, 10, '1 2 3 ... 10'],
  [3, 10, '1 2 3 4 ... 10'],
  [4, 10, '1 ... 3 4 5 ... 10'],
  [8, 10, '1 ... 7 8 9 10'],
  [10, 10, '1 ... 9 10'],
  [2, 3, '1 2 3'],
  [1, 2, '1 2'],
  [2, 2, '1 2'],
])('page %i of %i shows %s', (page, totalPages, expected) => {
  const shown = pageStrip(page, totalPages).map((entry) => (typeof entry === 'number' ? entry : '...'));
  expect(shown.join(' ')).toBe(expected);
});
