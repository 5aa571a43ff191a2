import dayjs from 'dayjs';

import { layoutChart } from './layoutChart';
import { Dimension, dropChartData, periodCompare } from './series';

const seriesOf = (values: number[]) => values.map((value, day) => ({ label: `3/${day}`, value }));

test.each([
  [[40, 50], 1, '25%', 'up'],
  [[50, 30], 1, '-40%', 'down'],
  [[251, 250], 1, '-0%', 'down'],
  [[10, 10], 1, '0%', undefined],
  [[0, 7], 1, '-', undefined],
  [[4, 7], 0, '-', undefined],
  [[4, 7], -1, '-', undefined],
  [[4, 7], 2, '-', undefined],
])('%j compared at %i reads %s', (values, index, compareStr, direction) => {
  expect(periodCompare(seriesOf(values), index)).toEqual({ compareStr, direction });
});

test.each([
  [Dimension.Day, ['3/1', '4/2']],
  [Dimension.Week, ['2/28', '3/30']],
  [Dimension.Month, ['3月', '4月']],
])('%s run from the oldest on and are labelled %j', (dimension, labels) => {
  const at = (day: string) => dayjs(`2025-${day}`).unix();
  const periods = [
    { start: at('03-30'), end: at('04-02') },
    { start: at('02-28'), end: at('03-01'), num: 5 },
  ];
  expect(dropChartData({ [dimension]: periods }, dimension)).toEqual([
    { label: labels[0], value: 5 },
    { label: labels[1], value: 0 },
  ]);
});

test.each([
  ['no point', [], ['2', '1', '0']],
  ['one point', [7], ['8', '7', '6']],
  ['all zeros', [0, 0, 0], ['2', '1', '0']],
  ['an odd range', [0, 5], ['5', '2.5', '0']],
  ['nine digits', [987654321, 1], ['987654321', '493827161', '1']],
])('a chart of %s stays inside its grid, clear of the axis values', (_, values, axis) => {
  const { points, gridLines, axisTextX, top, bottom } = layoutChart(seriesOf(values), 323, 210);
  expect(gridLines.map(({ text }) => text)).toEqual(axis);
  for (const { y } of [...points, ...gridLines]) {
    expect(y).toBeGreaterThan(top - 0.01);
    expect(y).toBeLessThanOrEqual(bottom);
  }
  for (const { x } of points) {
    expect(x).toBeGreaterThan(axisTextX + axis[0].length * 6);
    expect(x).toBeLessThan(323);
  }
});
