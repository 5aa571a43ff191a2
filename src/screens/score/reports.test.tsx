import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { RefreshControl } from '@/components/list/RefreshControl';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { DayReportOverviewScreen } from './DayReportOverviewScreen/DayReportOverviewScreen';
import { WeekReportOverviewScreen } from './WeekReportOverviewScreen/WeekReportOverviewScreen';
import { WeekReportScreen } from './WeekReportScreen/WeekReportScreen';

jest.mock('@/platform/album', () => ({}));

const role = makeRole();
const { uid } = role;
const open = (Screen: () => React.JSX.Element, params?: object) =>
  renderApp(<Screen />, {
    params: { uid, type: 'my', ...params },
    user: makeProfile(),
    roles: [role],
  });

const WEEKLY = [
  'statistics_numeric_weekly_report',
  'statistics_goods_income_weekly_report',
  'statistics_challenge_weekly_report',
  'statistics_weekly_report_summary',
];
const DAILY = [
  'statistics_numeric_daily_report',
  'statistics_daily_report',
  'statistics_today_normal_gem_num',
];
const answering = (commands: string[], reply: object) =>
  Object.fromEntries(commands.map((command) => [command, reply]));
const press = async (name: string | RegExp) =>
  fireEvent.press(await screen.findByRole('button', { name }));

describe.each([
  ['normal gems', WeekReportScreen, 'gem', ['statistics_normal_gems'], '暂无数据'],
  ['3+4 equipment', WeekReportScreen, 'equipment', ['statistics_3and4inv'], '暂无更多数据'],
  ['the week', WeekReportOverviewScreen, undefined, WEEKLY, '无挑战记录'],
  ['the day', DayReportOverviewScreen, undefined, DAILY, '今日暂无玩法记录'],
])('the report of %s', (_, Screen, gemType, commands, emptyText) => {
  const lists = (list: unknown) => ({
    days: list,
    rows: list,
    items: list,
    tags: list,
    radar: list,
  });

  test.each([
    ['null data', null],
    ['null lists', { ...lists(null), warSong: null }],
    ['lists of null', lists([null])],
  ])('offers a retry when refused, and is empty for %s', async (_kind, data) => {
    const server = fakeServer(answering(commands, { code: 701, message: '角色不存在' }));
    open(Screen, { gemType });
    await screen.findByText('加载失败');
    expect(screen.queryByText(emptyText)).toBeNull();
    expect(screen.queryByRole('button', { name: /分享/, disabled: false })).toBeNull();

    Object.assign(server.commands, answering(commands, ok(data)));
    await press('重试');
    await screen.findByText(emptyText);
    expect(screen.queryByText(/加载失败|NaN|Infinity|undefined|Invalid/)).toBeNull();
  });
});

test('a change of period keeps the compared index and moves the tooltip to the last point', async () => {
  const series = (...nums: number[]) => nums.map((num, day) => ({ start: 86400 * day, num }));
  fakeServer({
    statistics_normal_gems: ok({
      days: series(1, 40, 50, 9),
      weeks: series(2, 80, 20, 7),
      months: series(3, 6),
    }),
  });
  open(WeekReportScreen);
  const shows = (compare: string, count: number) => {
    expect(screen.getByTestId('chart-compare')).toHaveTextContent(compare);
    expect(screen.getByText(`掉落数量：${count}个`)).toBeOnTheScreen();
  };
  await screen.findByText('每日');
  shows('相比前日-', 9);
  await press(/：50$/);
  shows('相比前日25%', 50);
  await press('每周');
  shows('相比上周-75%', 7);
  await press('每月');
  shows('相比上月-', 6);
});

test('a source of legendary gems asks for its records only once opened, and can retry', async () => {
  const RECORDS = 'statistics_legend_gem_records_with_module';
  const server = fakeServer({
    statistics_legend_gems: ok(null),
    statistics_today_legend_gem_num_diff_module: ok({ items: [{ moduleId: 2, name: '合成' }] }),
  });
  open(WeekReportScreen, { gemType: 'legend', appuid: 0 });
  await screen.findByText('合成: 0个（今日）');
  expect(server.sent(RECORDS)).toEqual([]);

  await press(/^合成/);
  await screen.findByText('加载失败，点击重试');
  expect(server.sent(RECORDS)).toEqual([{ uid, moduleId: 2, limit: 10, cursor: 0 }]);
  const items = [11, 12, 13, 14, 15].map((num) => ({ icon: 'gem.webp', num }));
  server.commands[RECORDS] = ok({
    records: [
      { ts: 1, kind: 0, items },
      { ts: 2, items: null },
    ],
  });
  await press('加载失败，点击重试');
  await screen.findByText('14');
  expect(screen.queryByText(/^(15|源自|钥石使用记录)$/)).toBeNull();
});

describe('new 3+4 equipment', () => {
  const SEEN = 'statistics_3and4inv_item_reddot_set';
  const row = (id: string, status: number) => ({ id, status, invInfo: { inventoryName: id } });
  const serve = (...rows: object[]) =>
    fakeServer({ statistics_3and4inv: ok({ rows, total: 9, nextCursor: -1 }), [SEEN]: ok() });

  test('is marked as seen when its presentation closes, also among older items', async () => {
    const server = serve(row('剑', 0), row('盾', 1), row('弓', 0));
    open(WeekReportScreen, { gemType: 'equipment' });
    await screen.findByText('你最近获取了新的极品装备');
    expect(server.sent(SEEN)).toEqual([]);
    await press('查看所有装备');
    await screen.findByText('共 9 件');
    await waitFor(() => expect(server.sent(SEEN)).toEqual([{ uid, ids: ['剑', '弓'] }]));
    expect(screen.queryByText('新增')).toBeNull();

    await press('查看剑详情');
    await screen.findByText(`获得者: ${role.name}`);
    expect(screen.queryByText('查看所有装备')).toBeNull();
  });

  test("of another player is shown without the presentation, under that player's name", async () => {
    const server = serve(row('剑', 0));
    server.commands.avatar_other_latest_role = ok(makeRole({ name: '路人' }));
    open(WeekReportScreen, { gemType: 'equipment', type: 'other', appuid: 7 });
    await screen.findByText('获得者: 路人');
    expect(screen.queryByText('查看所有装备')).toBeNull();
    expect(server.sent('statistics_3and4inv')).toEqual([{ uid, appuid: 7, limit: 10, cursor: 0 }]);
  });
});

test.each([
  [2, 5, '2(5)'],
  [2, 0, '2'],
  [0, 3, '3'],
  [0, 0, '-'],
])('%i levels and %i paragon levels read %s', async (lvUpgrade, godLvUpgrade, text) => {
  fakeServer(answering(DAILY, ok({ lvUpgrade, godLvUpgrade })));
  open(DayReportOverviewScreen);
  expect(await screen.findByTestId('level-gain')).toHaveTextContent(`${text}等级提升`);
});

test('a pull that fails says so and keeps the figures', async () => {
  const server = fakeServer(answering(DAILY, ok({ lvUpgrade: 2 })));
  open(DayReportOverviewScreen);
  await screen.findByTestId('level-gain');
  server.commands.statistics_daily_report = { code: 500 };
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await screen.findByText('刷新失败，请重试');
  expect(screen.getByTestId('level-gain')).toHaveTextContent('2等级提升');
});

test('the weekly report shows the sections that loaded and retries only the other', async () => {
  const server = fakeServer({
    statistics_goods_income_weekly_report: ok({
      items: [
        { goodsType: 1, num: 3, periodOnPeriod: -250 },
        { goodsType: 9, num: 77 },
      ],
    }),
    statistics_challenge_weekly_report: ok({
      dungeon: { playTimes: 23456, cumulativeDamage: 987654321, periodOnPeriod: 1234 },
      warSong: { rank: 4, subRank: 8 },
    }),
    statistics_weekly_report_summary: ok({
      tags: ['独一份'],
      radar: ['上', '右', '下', '左', '上'].map((name, at) => ({ name, value: at * 25 })),
    }),
  });
  open(WeekReportOverviewScreen);
  for (const text of ['加载失败', '-2.5%', '12.34%', '2.3万', '987654321', '独一份']) {
    await screen.findByText(text);
  }
  expect(screen.queryByText(/^(77|挑战次数最多的副本|共鸣度)$/)).toBeNull();
  expect(screen.getByLabelText('3/5星')).toBeOnTheScreen();
  expect(screen.getByLabelText('上 100，右 25，下 50，左 75')).toBeOnTheScreen();

  server.commands.statistics_numeric_weekly_report = ok({ resonance: { value: 640 } });
  await press('重试');
  await screen.findByText('640');
  expect(WEEKLY.map((command) => server.sent(command).length)).toEqual([2, 1, 1, 1]);
});
