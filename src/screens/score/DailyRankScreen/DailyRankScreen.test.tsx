import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { DailyRankScreen } from './DailyRankScreen';

const items = [
  { rank: 1, name: '有账号', appuid: 20001, score: 123456789 },
  { rank: 2, name: '无账号', score: 10000 },
  { rank: 2, name: '同名次', score: 10000 },
];
const SHARED = ok({ dailyReport: 1, uids: [7] });

function open(sharing: object, board: object = ok({ items, selfItem: { rank: -1 } })) {
  const server = fakeServer({
    privacy_daily_report_rank_switch: sharing,
    statistics_daily_report_rank: board,
  });
  const roles = [makeRole({ uid: 7 })];
  return { server, ...renderApp(<DailyRankScreen />, { user: makeProfile(), roles }) };
}

test.each([
  ['需要开启排行榜数据共享权限', ok({ dailyReport: 0, uids: [7] }), undefined, 0],
  ['当前角色未开启数据共享权限', ok({ dailyReport: 1, uids: null }), undefined, 3],
  ['当前角色未上榜', SHARED, undefined, 3],
  ['页面加载失败，请检查网络后再试', { code: 700 }, undefined, 0],
  ['加载失败', SHARED, { code: 700 }, 0],
  ['无更多数据', SHARED, ok(null), 0],
  ['无更多数据', SHARED, ok({ items: null, selfItem: null }), 0],
])('says %s for the switch %j and the board %j', async (text, sharing, board, rows) => {
  open(sharing, board);
  await screen.findByText(text);
  await waitFor(() => expect(screen.queryAllByTestId('rank-row')).toHaveLength(rows));
});

test('a tab resets the sub-tab, and another board type keeps both', async () => {
  const { server } = open(SHARED);
  const asked = (category: number, rankType: string) =>
    waitFor(() =>
      expect(server.sent('statistics_daily_report_rank').at(-1)).toEqual({
        uid: 7,
        cursor: 0,
        limit: 10,
        category,
        rankType,
      }),
    );
  const choose = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));
  await asked(1, 'orangeNum');
  choose('副本');
  choose('平均伤害');
  await asked(1, 'fubenAverageDamage');
  choose('圣迹战歌');
  await asked(1, 'warSongTimes');
  choose('累计伤害');
  fireEvent.press(screen.getByText('Tarnel排行榜'));
  fireEvent.press(screen.getByText('工会排行榜'));
  await asked(2, 'warSongDamage');
});

test('only a row with an account opens a page', async () => {
  const { navigation } = open(SHARED);
  fireEvent.press(await screen.findByText('无账号'));
  expect(navigation.getCurrentRoute()?.name).not.toBe('personCenterScreen');
  fireEvent.press(screen.getByText('有账号'));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'personCenterScreen',
    params: { appuid: '20001' },
  });
});
