import { colors } from './colors';
import { getSkillDescList } from './getSkillDescList';

test.each([
  ['', []],
  [undefined, []],
  ['abc', [['abc', '#b87157']]],
  [
    'abc@#113def@#000ghi',
    [
      ['abc', '#b87157'],
      ['def', '#fc364dff'],
      ['ghi', '#b87157'],
    ],
  ],
  [
    '@#117abc#E',
    [
      ['abc', '#a79973ff'],
      ['', '#b87157'],
    ],
  ],
  ['@#100', [['', '#fff2d9ff']]],
  ['@#999abc', [['abc', '#b87157']]],
  ['@#12 abc', [['@#12 abc', '#b87157']]],
  ['@#1001', [['1', '#fff2d9ff']]],
])('%p is split at its colour codes', (text, runs) => {
  expect(getSkillDescList(text)).toEqual(runs.map(([desc, color]) => ({ desc, color })));
});

test('the default colour of the caller also follows "#E"', () => {
  expect(getSkillDescList('a@#113b#Ec', 'red').map(({ color }) => color)).toEqual([
    'red',
    '#fc364dff',
    'red',
  ]);
});

test('the colour table is complete', () => {
  const entries = Object.values(colors);
  const outlines = entries.flatMap(({ outlineColor }) => outlineColor ?? []);
  expect(entries).toHaveLength(466);
  expect(new Set(entries.map(({ color }) => color)).size).toBe(329);
  expect(outlines).toHaveLength(96);
  expect(outlines.filter((color) => color === '#000000ff')).toHaveLength(45);
  expect(colors['#108']).toEqual({ id: '#108', color: '#a89874ff', outlineColor: '#33150eff' });
});
