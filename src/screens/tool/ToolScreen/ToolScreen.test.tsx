import { act, fireEvent, screen } from '@testing-library/react-native';

import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { accountBridge } from '@/platform/accountBridge';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { ToolScreen } from './ToolScreen';

jest.useFakeTimers();

const player = { user: makeProfile(), roles: [makeRole()] };
// An open sheet is modal, which hides its siblings from the queries.
const toast = (text: string) => screen.getByText(text, { includeHiddenElements: true });
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

test.each([
  ['no list', { list: 'soon' }],
  ['an empty entry', { list: [null] }],
  ['a name that is no text', { list: [{ id: 'a', name: { zh: '活动' } }] }],
])('an activity configuration with %s leaves the other cards', async (_case, act_list) => {
  fakeServer({ get_kv_config: ok({ act_list }) });
  renderApp(<ToolScreen />, player);
  await settle();
  expect(screen.getAllByText(/^(每日签到|每周任务|奖励备忘)$/)).toHaveLength(3);
});

const RETRY = '加载失败，点击重试';
const cards = () => ({
  checkin_atv_get: ok({}),
  week_share_atv_get: ok(null),
  avatar_get_game_rewards: ok({ items: null, showNotify: true }),
  avatar_get_game_activitys: ok(null),
  get_kv_config: ok({}),
});

test.each(Object.entries(cards()))(
  'a refused or lost %s says so on its card alone, until a retry succeeds',
  async (command, accepted) => {
    const server = fakeServer({ ...cards(), [command]: { code: 900 } });
    renderApp(<ToolScreen />, player);
    await settle();
    server.commands[command] = () => Promise.reject(new Error('lost'));
    await press(RETRY);
    server.commands[command] = accepted;
    await press(RETRY);
    expect(screen.queryByText(RETRY)).toBeNull();
  },
);

test('a tab left open overnight does not offer the new day as a missed one', async () => {
  const month = (status: number) =>
    ok({
      checkInReward: [{ date: '2026-06-12', status, rewardId: 1 }],
      rewards: [{ groupid: 1 }],
      buqinCard: 1,
    });
  jest.setSystemTime(new Date(2026, 5, 11, 23));
  const server = fakeServer({ checkin_atv_get: month(0) });
  renderApp(<ToolScreen />, player);
  await settle();

  server.commands.checkin_atv_get = month(1);
  jest.setSystemTime(new Date(2026, 5, 12, 8));
  act(() => EventBus.emit(BUS_EVENT_BACK));
  await settle();
  expect(screen.getByLabelText('6/12 领取')).toBeOnTheScreen();
});

test('the weekly reward stays on screen when its reload is refused, and its card shows in the calendar', async () => {
  const rewards = [{ items: [{ itemname: '金币袋' }] }];
  const month = (buqinCard: number) =>
    ok({
      checkInReward: [{ date: '2026-01-01', status: 0, rewardId: 1 }],
      rewards: [{ groupid: 1 }],
      buqinCard,
    });
  const server = fakeServer({
    checkin_atv_get: month(0),
    week_share_atv_get: ok({ status: 1, rewards }),
    week_share_atv_reward: ok({ rewards }),
  });
  renderApp(<ToolScreen />, player);
  await settle();
  server.commands.week_share_atv_get = { code: 900 };
  server.commands.checkin_atv_get = month(1);
  await press('金币袋 领取');
  expect(screen.getByText('分享奖励')).toBeOnTheScreen();
  expect(screen.getByLabelText('1/1 补签', { includeHiddenElements: true })).toBeOnTheScreen();
});

test('an activity that needs a login stays closed and new for a guest', async () => {
  const login = jest.spyOn(accountBridge, 'login').mockImplementation();
  const list = [{ id: 'a', name: '大赛', screen: 'bdActScreen', redRule: 'once', needLogin: true }];
  fakeServer({ get_kv_config: ok({ act_list: { list } }) });
  const { navigation } = renderApp(<ToolScreen />);
  await settle();
  await press('前往大赛');
  expect(login).toHaveBeenCalled();
  expect(navigation.getCurrentRoute()?.name).not.toBe('bdActScreen');
  expect(screen.getByTestId('new-mark')).toBeOnTheScreen();
});

test('tracking is not saved empty, and a refused save keeps the edits', async () => {
  const items = [
    { key: 'a', title: '悬赏', metric: 'week', enable: true },
    { key: 'b', title: '高塔', metric: 'month' },
    { key: 'c', title: '战场', metric: 'day' },
  ];
  const server = fakeServer({
    statistics_play_type_list: ok({ items }),
    statistics_update_play_type: { code: 900 },
  });
  renderApp(<ToolScreen />, player);
  await press('设置奖励追踪项');
  await press('移除悬赏');
  expect(screen.getAllByText(/悬赏|高塔|战场/).map(({ props }) => props.children)).toEqual([
    '战场',
    '悬赏',
    '高塔',
  ]);
  await press('应用');
  expect(toast('需至少保留1个追踪项')).toBeOnTheScreen();

  await press('添加战场');
  await press('添加高塔');
  await press('应用');
  expect(server.sent('statistics_update_play_type')).toEqual([{ uid: 701, playTypes: ['b', 'c'] }]);
  expect(toast('保存失败')).toBeOnTheScreen();
  expect(screen.getByLabelText('移除高塔')).toBeOnTheScreen();
});
