import { PlayType } from '@/core/enums/buildRank';

import {
  getLastUpdateTime,
  getNextUpdateTime,
  playTypeToExtraText,
  transformToPercent,
} from './rankTexts';

test.each([
  [[0, 30], '30分钟', '6小时'],
  [[12, 0], '0分钟', '6小时'],
  [[12, 25], '25分钟', '6小时'],
  [[13, 59], '1小时', '5小时'],
  [[17, 0], '5小时', '60分钟'],
  [[17, 59], '5小时', '1分钟'],
  [[23, 40], '5小时', '20分钟'],
])('at %j the last update is %s old and the next comes in %s', ([hour, minute], last, next) => {
  jest.useFakeTimers({ now: new Date(2024, 5, 18, hour, minute) });
  expect([getLastUpdateTime(), getNextUpdateTime()]).toEqual([last, next]);
  jest.useRealTimers();
});

test.each([
  ['0', '0.0%'],
  ['7', '0.0%'],
  ['57', '0.5%'],
  ['457', '4.5%'],
  ['5678.99', '56.7%'],
  ['9999', '99.9%'],
  ['10000', '100%'],
  ['10000.42', '100.0%'],
])('a share of %s reads %s', (share, text) => expect(transformToPercent(share)).toBe(text));

test('only the rankings know the newer play types', () => {
  expect(playTypeToExtraText(PlayType.MOSHEN)).toBe('PVE');
  expect(playTypeToExtraText(PlayType.GONGHUIZHAN)).toBe('PVP');
  expect(playTypeToExtraText(PlayType.SHENGJIZHANGE_NEW)).toBe('');
});
