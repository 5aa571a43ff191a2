import {
  CareerIdToColumn,
  careerNameToCareerId,
  careerSelectList,
  columnToCareerId,
} from './career';

test.each([
  [5, 'BUILD', 'BUILD-CAREER-5'],
  [-1, 'BUILD', 'BUILD-CAREER-ALL'],
  [-1, 'COMMUNITY', 'COMMUNITY-CAREER-ALL'],
  [2, 'COMMUNITY', 'COMMUNITY-CAREER-2'],
] as const)('career %i of %s is filed under %s', (id, prefix, column) => {
  expect(CareerIdToColumn(id, prefix)).toBe(column);
  expect(columnToCareerId(column, prefix)).toBe(id);
});

test('a column without an id stands for all careers', () => {
  expect(columnToCareerId('BUILD-CAREER-')).toBe(-1);
});

test('careers are found by name and offered by id', () => {
  expect(careerNameToCareerId('Mirendel')).toBe(4);
  expect(careerNameToCareerId('')).toBe(-1);
  expect(careerSelectList.map(({ id }) => id)).toEqual([-1, 1, 2, 3, 4, 5, 6, 7, 8]);
});
