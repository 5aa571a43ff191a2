import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { List } from '@/components/list/List';
import * as reports from '@/core/report';
import { RoleIdContext, type ViewedRole } from '@/data/records/RoleIdContext';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { renderApp } from '@/testing/renderApp';

import { AchievementTab } from './AchievementTab';

const OWN: ViewedRole = { roleId: 7, type: 'my' };
const OTHER: ViewedRole = { roleId: 8, type: 'other', appuid: 20012 };
const REFUSED = { code: 702, message: 'no' };
const NO_RUNS = '暂无战绩，仅显示近300场战绩';
const NO_WEEKS = '暂无工会战历史战绩';
const CARD_FAILED = '加载失败，点击重试';
const BUSY = '服务器繁忙，请稍后再试';

const run = (id: number, fields?: object) => ({
  _id: `run${id}`,
  dungeon_name: `地牢${id}`,
  start_time: 5000 - id,
  ...fields,
});

const tabOf = (role: ViewedRole) => (
  <RoleIdContext value={role}>
    <AchievementTab />
  </RoleIdContext>
);

async function open(kind: string, commands: Parameters<typeof fakeServer>[0], role = OWN) {
  const server = fakeServer(commands);
  const { navigation } = renderApp(tabOf(role));
  await choose(kind);
  return { server, navigation };
}

const choose = async (kind: string) => fireEvent.press(await screen.findByText(kind));
const list = () => screen.UNSAFE_getByType(List).props;
const pull = () => act(async () => list().onRefresh());

describe.each([
  ['挑战魔王', 'fuben_hellfire_list', { fubens: null }, NO_RUNS, '加载失败'],
  ['副本', 'fuben_list', null, NO_RUNS, '加载失败'],
  ['圣迹战歌', 'score_my_daily_battle_record_list', { items: null }, NO_RUNS, '加载失败'],
  ['挑战秘境', 'score_my_pinnacle_creater_rift_record', null, NO_RUNS, '加载失败'],
  ['工会战', 'clan_clan_battle_info', { weeks: null }, NO_WEEKS, '加载失败'],
  ['决胜灾厄之塔', 'score_curse_tower_info', null, NO_WEEKS, BUSY],
])('%s', (kind, command, nothing, emptyText, failedText) => {
  test('a refusal offers a retry; only a reply without records reads as empty', async () => {
    const { server } = await open(kind, { [command]: REFUSED });
    await screen.findByText(failedText);
    expect(screen.queryByText(emptyText)).toBeNull();
    expect(screen.queryByText('当前暂无工会')).toBeNull();

    Object.assign(server.commands, { [command]: ok(nothing), clan_clan_info: ok(null) });
    fireEvent.press(screen.getByText('重试'));
    await screen.findByText(emptyText);
    expect(screen.queryByText(failedText)).toBeNull();
    expect(screen.queryByText('没有更多数据了')).toBeNull();
  });
});

test.each([
  ['挑战魔王', 'score_highest_hellfire_reliquary_boss', { gamemode: '地狱-3' }, /\[地狱-3]/],
  ['圣迹战歌', 'score_my_daily_battle_record', { winRate: 50 }, '50.00 %'],
  ['副本', 'score_my_explore_collection_statistics', { map: { progress: 40 } }, '40%'],
])(
  '%s: a refused %s shows no zeros, and a tap or a pull retries it',
  async (kind, command, data, figure) => {
    const { server } = await open(kind, {
      score_highest_hellfire_reliquary_boss: ok(null),
      score_my_explore_collection_statistics: ok({
        map: { progress: 1 },
        monster: { progress: 2 },
        fishing: { progress: 3 },
      }),
      [command]: REFUSED,
    });
    fireEvent.press(await screen.findByText(CARD_FAILED));
    await waitFor(() => expect(server.sent(command)).toHaveLength(2));
    await screen.findByText(CARD_FAILED);
    expect(screen.queryAllByText(/^0 ?%$/)).toHaveLength(0);

    server.commands[command] = ok(data);
    await pull();
    await screen.findByText(figure);
    expect(screen.queryByText(CARD_FAILED)).toBeNull();
  },
);

test.each([
  ['a full page', 20, false, [0, 4981]],
  ['a full last page', 20, true, [0]],
  ['a short page', 19, false, [0]],
])('paging after %s', async (_, count, isend, cursors) => {
  const fubens = Array.from({ length: count }, (_run, id) => run(id));
  const { server } = await open('副本', { fuben_list: ok({ fubens, isend }) }, OTHER);
  await screen.findByText('地牢0');
  await act(async () => list().onEndReached());
  expect(server.sent('fuben_list')).toEqual(
    cursors.map((last_start_time) => ({ uid: 8, appuid: 20012, size: 20, last_start_time })),
  );
});

test('runs load once and at a pull; matches at each visit', async () => {
  const matches = 'score_my_daily_battle_record_list';
  const { server } = await open('挑战魔王', {
    fuben_hellfire_list: ok({ fubens: [run(1)] }),
    fuben_list: ok({ fubens: [run(2)] }),
    [matches]: ok({ items: [{ _id: 'm', ts: 1, isWin: true }] }),
  });
  const sent = () =>
    ['fuben_hellfire_list', 'fuben_list', matches].map((c) => server.sent(c).length);
  await screen.findByText('地牢1');
  expect(sent()).toEqual([1, 0, 0]);

  for (const [kind, row] of [
    ['副本', '地牢2'],
    ['圣迹战歌', '胜利'],
    ['副本', '地牢2'],
    ['圣迹战歌', '胜利'],
    ['挑战魔王', '地牢1'],
  ]) {
    await choose(kind);
    await screen.findByText(row);
  }
  await pull();
  await waitFor(() => expect(sent()).toEqual([2, 1, 2]));
});

test.each([
  [{ gamemode: 'hell9', member_num: 5, use_time: 125 }, /灾厄-1.*5人.*02:05/],
  [
    { gamemode: 'hell12', member_num: 0, use_time: 0, drop_inventory_list: null },
    /hell12.*1人.*-- : --/,
  ],
])('the row of %j', async (fields, text) => {
  await open('副本', { fuben_list: ok({ fubens: [run(1, fields)] }) });
  expect(await screen.findByTestId('run')).toHaveTextContent(text);
});

test('more than three drops open counted by quality, and the row stays shut', async () => {
  const drops = (...colors: number[]) => ({
    drop_inventory_list: colors.map((inventoryColor) => ({ inventoryColor })),
  });
  const { navigation } = await open('副本', {
    fuben_list: ok({ fubens: [run(1, drops(6, 6, 6)), run(2, drops(7, 6, 7, 3, 7))] }),
  });
  const route = navigation.getCurrentRoute();
  fireEvent.press(await screen.findByLabelText('全部掉落'));
  const modal = await screen.findByTestId('all-drops');
  expect(modal).toHaveTextContent('掉落装备x3x1x1');
  expect(
    within(modal)
      .getAllByRole('img')
      .map((tile) => tile.props['aria-label']),
  ).toEqual(['绿装', '橙装']);
  expect(navigation.getCurrentRoute()).toBe(route);
});

test("the drops open once, although another role's records are mounted underneath", async () => {
  const drop_inventory_list = Array(4).fill({ inventoryColor: 6 });
  fakeServer({
    fuben_hellfire_list: ({ uid }) =>
      ok({ fubens: uid === OTHER.roleId ? [run(1, { drop_inventory_list })] : [] }),
  });
  const { navigation } = renderApp(tabOf(OWN), {
    screens: { otherUserScoreScreen: () => tabOf(OTHER) },
  });
  await screen.findByText(NO_RUNS);
  act(() => navigation.navigate('otherUserScoreScreen'));
  fireEvent.press(await screen.findByLabelText('全部掉落'));
  expect(await screen.findAllByTestId('all-drops', { includeHiddenElements: true })).toHaveLength(
    1,
  );
});

test("a pull on another player's records leaves the own ones underneath alone", async () => {
  const server = fakeServer({ fuben_hellfire_list: ok({ fubens: [] }) });
  const { navigation } = renderApp(tabOf(OWN), {
    screens: { otherUserScoreScreen: () => tabOf(OTHER) },
  });
  await screen.findByText(NO_RUNS);
  act(() => navigation.navigate('otherUserScoreScreen'));
  await waitFor(() => expect(server.sent('fuben_hellfire_list')).toHaveLength(2));
  await act(async () => screen.UNSAFE_getAllByType(List).at(-1)!.props.onRefresh());
  const askedFor = server.sent('fuben_hellfire_list').map(({ uid }) => uid);
  expect(askedFor).toEqual([OWN.roleId, OTHER.roleId, OTHER.roleId]);
  expect(server.sent('statistics_3and4inv_reddot')).toHaveLength(1);
});

test('a change of the role keeps the chosen kind, and ends a pull', async () => {
  const server = fakeServer({ fuben_list: ({ uid }) => ok({ fubens: [run(uid)] }) });
  function Records() {
    const [roleId, setRoleId] = useState(7);
    return (
      <>
        <Button title="切换" onPress={() => setRoleId(9)} />
        {tabOf({ roleId, type: 'my' })}
      </>
    );
  }
  renderApp(<Records />);
  await choose('副本');
  await screen.findByText('地牢7');
  const late = lateReply();
  server.commands.fuben_list = ({ uid }) => (uid === 7 ? late.promise : ok({ fubens: [run(uid)] }));
  await pull();
  expect(list().refreshing).toBe(true);
  fireEvent.press(screen.getByText('切换'));
  await screen.findByText('地牢9');
  expect(list().refreshing).toBe(false);
  expect(server.sent('fuben_list')).toHaveLength(3);
  await act(async () => late.resolve(ok()));
});

test.each([
  [{ subRank: 9, winRate: 53.2, rankName: '烬火' }, '53.20 %', '5/5星'],
  [{ subRank: 0, winRate: 0 }, '0.00 %', undefined],
  [null, '0 %', undefined],
])('the battleground standing %j', async (standing, rate, stars) => {
  await open('圣迹战歌', { score_my_daily_battle_record: ok(standing) });
  await screen.findByText(rate);
  expect(screen.queryByLabelText(/星$/)?.props.accessibilityLabel).toBe(stars);
});

test.each([
  [{ rank: 12, level: 45, costTime: 330, surpassPercent: 0 }, '秘境单人第12名4505:30', true],
  [{ rank: 3, level: 0 }, '秘境单人第3名---:--', false],
])('the rift standing %j', async (standing, cells, hasTip) => {
  await open('挑战秘境', { score_my_pinnacle_creater_rift_record: ok(standing) });
  expect(await screen.findByTestId('rift-standing')).toHaveTextContent(cells);
  expect(!!screen.queryByText(/的冒险者/)).toBe(hasTip);
});

test('guild weeks: the newest is first and open, and one list of battles shows at a time', async () => {
  const saturday = new Date(2026, 0, 3, 20, 30).getTime() / 1000;
  const played = (opponentName: string, name: string) => ({
    time: saturday,
    state: 2,
    opponentName,
    matchList: [{ _id: name, name }],
  });
  const weeks = [
    { weekNo: 3, state: 3, result: '', firstMatch: played('乙', '旧战场') },
    {
      weekNo: 5,
      state: 2,
      firstMatch: played('甲', '新战场'),
      finalMatch: { state: 1, matchList: null },
    },
    { weekNo: 4, state: 0, firstMatch: null },
  ];
  await open('工会战', {
    clan_clan_info: ok({ name: '长夜', type: 3, weekNum: 4, chairMan: null, curseTowerTips: null }),
    clan_clan_battle_info: ok({ weeks }),
  });
  const [newest, idle, oldest] = await screen.findAllByTestId('week');
  expect(newest).toHaveTextContent(
    /^第5周.*进行中初赛周六 20:30未参加甲失败决赛.*待开始待初赛结束后匹配$/,
  );
  expect(idle).toHaveTextContent(/^第4周.*未报名$/);
  expect(oldest).toHaveTextContent(/^第3周.*已结束$/);
  expect(screen.getByTestId('guild')).toHaveTextContent('长夜会长-工会成员0/0Zanthe者工会4周0');

  fireEvent.press(screen.getByText('甲'));
  expect(screen.getByTestId('war-battle')).toHaveTextContent(/^新战场失败 0/);
  fireEvent.press(screen.getByText(/^第3周/));
  fireEvent.press(screen.getByText('乙'));
  expect(screen.getByTestId('war-battle')).toHaveTextContent(/^旧战场/);
});

test('a tower week shows one match of each stage, and keeps them when a pull fails', async () => {
  const items = [
    null,
    { _id: 'a', stage: 'first', opponentName: '' },
    { _id: 'b', stage: 'first', opponentName: '多余' },
    { _id: 'c', stage: 'final', opponentName: '丙' },
  ];
  const { server, navigation } = await open(
    '决胜灾厄之塔',
    { score_curse_tower_info: ok({ weeks: [null, { weekNo: 2, items }] }) },
    OTHER,
  );
  fireEvent.press(await screen.findByText(/^第2周/));
  server.commands.score_curse_tower_info = REFUSED;
  await pull();
  await screen.findByText('刷新失败，请重试');

  expect(screen.getByTestId('opponent')).toHaveTextContent('丙失败');
  fireEvent.press(screen.getByText('丙'));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'zaieDetailScreen',
    params: { id: 'c', uid: 8 },
  });
});

test('the badge of new gear goes at the press, and is cleared on the server once', async () => {
  const { server, navigation } = await open('副本', {
    statistics_3and4inv_reddot: ok({ reddot: true }),
    statistics_3and4inv_reddot_set: ok(),
  });
  fireEvent.press(await screen.findByText('新增装备'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ uid: 7, gemType: 'equipment' });
  act(() => navigation.goBack());
  await waitFor(() => expect(screen.queryAllByText('新增装备').length).toBe(0));
  fireEvent.press(screen.getByText('3+4传奇装备'));
  await waitFor(() => expect(server.sent('statistics_3and4inv_reddot_set')).toEqual([{ uid: 7 }]));
});

test("another player's records have no reports or boards, and links name that player", async () => {
  const report = jest.spyOn(reports, 'userActionReport');
  const { server, navigation } = await open(
    '挑战魔王',
    { score_other_explore_collection_statistics: ok({ map: { progress: 40 }, fishing: null }) },
    OTHER,
  );
  await pull();
  expect(screen.queryByLabelText(/数据日报|排行榜/)).toBeNull();
  expect(server.sent('statistics_3and4inv_reddot')).toEqual([]);

  fireEvent.press(await screen.findByText('40%'));
  expect(navigation.getCurrentRoute()?.params).toEqual({
    type: 'map',
    uid: 8,
    appuid: 20012,
    userType: 'other',
    process: { map: 40, monster: 0, fish: 0 },
  });
  expect(report.mock.calls.map(([{ params }]) => params)).toEqual([
    { tabName: 'map' },
    { tabName: '地图探索' },
  ]);
});
