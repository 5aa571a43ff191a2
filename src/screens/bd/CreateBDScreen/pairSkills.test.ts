import { pairSkills } from './pairSkills';

const skills = (wordCounts: number[]) =>
  wordCounts.map((count, place) => ({
    name: 'abcdef'[place],
    equAdd: Array.from({ length: count }, () => ({ word: '词', equPosition: 1 })),
  }));

test.each([
  [[0, 1, 3, 2], 'c3 a2 / d3 b2'],
  [[2, 2, 2, 2], 'a1 d1 / b1 c1'],
  [[4, 1, 1, 1, 1, 4], 'b1 e1 / c1 d1'],
  [[3, 1, 0], 'a3 c2 / b1'],
  [[3], 'a1'],
  [[], ''],
])('skills with %j words are laid out as "%s"', (wordCounts, layout) => {
  const rows = pairSkills(skills(wordCounts));
  expect(
    rows.map((row) => row.map(({ name, flex }) => `${name}${flex}`).join(' ')).join(' / '),
  ).toBe(layout);
});
