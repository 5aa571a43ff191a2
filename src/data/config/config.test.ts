import { basePost } from '@/core/request';
import { findCurrent, loadCommonConfig } from '@/data/config/commonConfig';
import { findUserTypeIcon } from '@/data/config/useUserTypeIconUrl';
import { store } from '@/store/store';

jest.mock('@/core/request', () => ({ basePost: jest.fn() }));

const answer = (data?: object) => jest.mocked(basePost).mockResolvedValue({ code: 200, data });
const commonConfig = () => store.getState().commonConfig;

test.each([
  ['neither bound', {}, true],
  ['empty bounds', { startTime: '', endTime: '' }, true],
  ['a start to come', { startTime: '2030-01-02 00:00:00' }, false],
  ['an end gone by', { endTime: '2029-12-31 00:00:00' }, false],
  ['a time around now', { startTime: '2029-12-31', endTime: '2030-01-02' }, true],
])('a pinned entry with %s', (_case, bounds, stays) => {
  jest.useFakeTimers({ now: new Date(2030, 0, 1, 12) });
  // One empty entry must not remove all pins.
  const entries = [null!, { message_id: '1', ...bounds }];
  expect(findCurrent(entries)).toHaveLength(stays ? 1 : 0);
  jest.useRealTimers();
});

test('a key without its value leaves its field alone', async () => {
  answer({ checkupdate_whitelist: {}, godskill_type: { cfg: { 1: { name: 'a' } } } });
  await loadCommonConfig();
  expect(commonConfig().checkupdateWhitelist).toBeUndefined();
  expect(commonConfig()).toMatchObject({
    userPublishContentCfg: { dateRange: [] },
    godskillType: { 1: { name: 'a' } },
    godskillSkillList: {},
  });
  answer({ checkupdate_whitelist: { data: [] } });
  await loadCommonConfig();
  expect(commonConfig().checkupdateWhitelist).toEqual([]);
});

test.each([
  ['the first known flag', { x: '1', b: '1', a: '1' }, 'B'],
  ['no number and no other text', { a: 1, b: '0' }, undefined],
  ['nothing without flags', undefined, undefined],
])('a badge comes from %s', (_case, flags, icon) => {
  expect(findUserTypeIcon({ a: 'A', b: 'B' }, flags)).toBe(icon);
});
