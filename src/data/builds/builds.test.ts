import { PlayType } from '@/core/enums/buildRank';

import {
  formatContentInfo,
  getPlayTypeFromTags,
  getPlayTypeName,
  insertTitle,
  insertTopic,
  readTitle,
} from './content';
import { isBdActTimeline } from './isBdActTimeline';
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

test('a build writes its title and topics before its text', () => {
  const text = insertTitle('T', insertTopic([{ name: 'A' }, { name: 'B' }], 'x'));
  expect(text).toBe('%T% #A# #B# x');
  expect(insertTopic([], 'x')).toBe(' x');
  expect(readTitle(text)).toBe('T');
  expect(readTitle('%T')).toBe('');
  expect(readTitle('%%T%')).toBe('T');
});

test('the first topic of a build is its career', () => {
  const topic = (text: string) => ({ type: 'topic', text });
  expect(formatContentInfo([topic('Quendir')])).toEqual({ topics: [] });
  expect(formatContentInfo([{ type: 'title', text: 'T' }, topic(''), topic('副本')])).toEqual({
    title: 'T',
    topics: ['副本'],
  });
});

test.each([
  [['TAGS-CAREER-1', 'TAGS-PLAYTYPE-ALL'], '挑战秘境'],
  [['TAGS-PLAYTYPE-ALL', 'TAGS-PLAYTYPE-8'], '圣迹战歌'],
  [['TAGS-PLAYTYPE-1'], ''],
  [undefined, '挑战秘境'],
])('the play type of %j is "%s"', (tags, name) =>
  expect(getPlayTypeName(getPlayTypeFromTags(tags))).toBe(name),
);

test('only the rankings know the newer play types', () => {
  expect(playTypeToExtraText(PlayType.MOSHEN)).toBe('PVE');
  expect(playTypeToExtraText(PlayType.GONGHUIZHAN)).toBe('PVP');
  expect(playTypeToExtraText(PlayType.SHENGJIZHANGE_NEW)).toBe('');
});

test('contest posts stand in the column of all careers', () => {
  expect(isBdActTimeline({ columns: ['COMMUNITY-CAREER-2'] })).toBe(false);
  expect(isBdActTimeline({ columns: ['COMMUNITY-CAREER-2', 'COMMUNITY-CAREER-ALL'] })).toBe(true);
  expect(isBdActTimeline(undefined)).toBe(false);
});
