import { splitArray } from './splitArray';

test.each([
  [[], []],
  [[0, 1], [[0, 1]]],
  [
    [0, 1, 2],
    [
      [0, 1],
      [2, false],
    ],
  ],
])('%j in rows of two', (list, rows) => {
  expect(splitArray(list, 2)).toEqual(rows);
});
