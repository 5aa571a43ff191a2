import { numFormat, thousandsCounter } from './number';
import { getStrCharacterLength, sliceStrCharacter } from './text';
import { daysUntil, getWeek, minuteFormat, secondFormat, timeAgo } from './time';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

describe('timeAgo', () => {
  const now = new Date(2024, 4, 20, 12).getTime();
  beforeEach(() => jest.useFakeTimers({ now }));
  afterEach(() => jest.useRealTimers());

  test.each([
    [0, '刚刚'],
    [89 * SECOND, '刚刚'],
    [90 * SECOND, '2 分钟前'],
    [59 * MINUTE + 29 * SECOND, '59 分钟前'],
    [59 * MINUTE + 30 * SECOND, '1 小时前'],
    [23 * HOUR + 29 * MINUTE, '23 小时前'],
    [23 * HOUR + 30 * MINUTE, '1 天前'],
    [36 * HOUR, '2 天前'],
    [3 * DAY + 20 * HOUR, '4 天前'],
    [4 * DAY, '2024-05-16'],
    [-5 * MINUTE, '5 分钟前'],
  ])('%i ms back reads %s', (distance, text) => {
    expect(timeAgo(now - distance)).toBe(text);
  });

  test('takes a date text', () => {
    expect(timeAgo('2024-05-20 10:00:00')).toBe('2 小时前');
  });
});

test('weekdays and durations', () => {
  expect(getWeek(new Date(2024, 4, 19))).toBe('周日');
  expect(getWeek(new Date(2024, 4, 25))).toBe('周六');
  expect(secondFormat(3725)).toBe('02:05');
  expect(minuteFormat(3725)).toBe('01:02');
  expect(minuteFormat(25 * 3600)).toBe('25:00');
  expect(minuteFormat(100 * 3600)).toBe('100:00');
});

test.each([
  [-5, '-5'],
  [10000, '10000'],
  [20000, '2.0万'],
  [99999999, '10000.0万'],
  [100000000, '1.0亿'],
  [1e12, '1.0兆'],
])('numFormat(%d) is %s', (value, text) => {
  expect(numFormat(value)).toBe(text);
});

test.each([
  [999, '999'],
  ['1234', '1.23K'],
  [1000, '1K'],
  [999999, '1M'],
  [2500000, '2.5M'],
  ['', '0'],
  ['x', '0'],
])('thousandsCounter(%p) is %s', (value, text) => {
  expect(thousandsCounter(value)).toBe(text);
});

test('Chinese characters count twice', () => {
  expect(getStrCharacterLength('中文ab')).toBe(6);
  expect(sliceStrCharacter('一二三四五', 5)).toBe('一二三');
  expect(sliceStrCharacter('ab', 5)).toBe('ab');
});

test.each([
  [36, 1],
  [20, 0],
  [-20, 0],
  [-60, -2],
  [NaN, 0],
])('%d hours from now are %d whole days', (hours, days) => {
  expect(daysUntil(Date.now() + hours * 3_600_000)).toBe(days);
});
