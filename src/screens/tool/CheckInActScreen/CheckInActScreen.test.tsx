import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { setActiveAccount } from '@/core/activeLogin';
import type { CheckInActInfo } from '@/core/records/welfare';
import { dismissToasts } from '@/core/toast';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { CheckInActScreen } from './CheckInActScreen';

const points = { groupid: 1, items: [{ itemtype: 'COIN', itemname: '积分', itemcount: 50 }] };
const flask = { groupid: 2, items: [{ itemtype: 'GAME_PROP', itemname: '药剂', during: 129600 }] };

const JUNE: CheckInActInfo = {
  checkInReward: [
    { date: '2026-06-09', status: 0, rewardId: 2 },
    { date: '2026-06-10', status: 1, rewardId: 2 },
    { date: '2026-06-11', status: 1, rewardId: 1 },
  ],
  accumulatedReward: [
    { day: 1, status: 1, rewardId: 1 },
    { day: 2, status: 1, rewardId: 2 },
  ],
  rewards: [points, flask],
};

const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
}

async function open({ month = JUNE, today = '2026-06-11', roles = [makeRole()] } = {}) {
  jest.useFakeTimers({ now: dayjs(today).hour(12).toDate() });
  const server = fakeServer({
    checkin_atv_get: ok(month),
    checkin_atv_reward: ok({ rewards: [points] }),
  });
  renderApp(<CheckInActScreen />, { user: makeProfile(), roles });
  await settle();
  return server;
}

test.each([
  ['2026-06-01', '2026-06-01', '6/1', '6/7'],
  ['2026-05-31', '2026-04-27', '5/25', '5/31'],
  ['2028-02-29', '2028-01-31', '2/28', '3/5'],
  ['2027-01-01', '2026-12-28', '12/28', '1/3'],
])(
  'on %s the folded calendar shows that week, and offers to make up no later day',
  async (today, start, first, last) => {
    const checkInReward = Array.from({ length: 35 }, (_, i) => ({
      date: dayjs(start).add(i, 'day').format('YYYY-MM-DD'),
      status: 0,
      rewardId: 1,
    }));
    await open({ today, month: { checkInReward, rewards: [points], buqinCard: 1 } });

    const tiles = screen.getAllByLabelText(/^\d+\/\d+ /);
    expect(tiles).toHaveLength(7);
    expect(tiles[0]).toHaveAccessibleName(new RegExp(`^${first} `));
    expect(tiles[6]).toHaveAccessibleName(new RegExp(`^${last} `));
    expect(screen.getAllByLabelText(/补签$/).at(-1)).toHaveAccessibleName(
      dayjs(today).format('M/D 补签'),
    );
  },
);

test('without a card a missed day only describes its reward', async () => {
  await open();
  await press('6/9 未签到');
  expect(screen.getByText('兑换后1.5天有效')).toBeOnTheScreen();
});

test('a claim names the role only for a game item', async () => {
  const server = await open();
  server.commands.checkin_atv_reward = ok();
  await press('6/10 领取');
  await press('6/11 领取');
  expect(server.sent('checkin_atv_reward')).toEqual([
    { id: '082302', date: '2026-06-10', uid: 701 },
    { id: '082302', date: '2026-06-11' },
  ]);
});

test('without a role only a tier of app items can be claimed', async () => {
  const server = await open({ roles: [] });
  for (const name of ['6/11 领取', '一键领取奖励', '累签2天 领取']) {
    await press(name);
    expect(screen.getByText('您还没有角色，请先绑定角色')).toBeOnTheScreen();
    act(dismissToasts);
  }
  await press('累签1天 领取');
  expect(server.sent('checkin_atv_reward')).toEqual([]);
  expect(server.sent('checkin_atv_reward_all')).toEqual([]);
  expect(server.sent('checkin_atv_reward_accumulat')).toEqual([{ id: '082302', day: 1 }]);
});

test.each([
  [{ code: 731 }, '奖励已领取'],
  [{ code: 734 }, '游戏服维护中，请稍后再来领取'],
  [{ code: 799 }, '领取失败'],
  [{ code: 500, message: '服务器开小差' }, '领取失败'],
])('a claim answered with %j says so and can be repeated', async (reply, toast) => {
  const server = await open();
  server.commands.checkin_atv_reward = reply;
  await press('6/11 领取');
  expect(screen.getByText(toast)).toBeOnTheScreen();
  expect(screen.queryByText('奖励领取成功')).toBeNull();
  await press('6/11 领取');
  expect(server.sent('checkin_atv_reward')).toHaveLength(2);
});

test('a lost purchase blocks only itself, until the server shows that it was booked', async () => {
  const late = lateReply();
  const goods = (hadBuy: number) => [
    { id: 1, rewardId: 1, price: 100, limit: 2, hadBuy },
    { id: 2, rewardId: 1, price: 100, limit: 1 },
  ];
  const server = await open({ month: { ...JUNE, coinNum: 300, shopItems: goods(0) } });
  server.commands.checkin_atv_buy = ({ id }: { id: number }) => (id === 1 ? late.promise : ok());
  for (const _purchase of [1, 2]) {
    // A busy button shows no label.
    fireEvent.press(screen.getAllByRole('button', { name: '兑换' })[0]);
    await press('确定');
  }
  expect(server.sent('checkin_atv_buy').map(({ id }) => id)).toEqual([1, 2]);

  late.reject(new TypeError('Network request failed'));
  await settle();
  expect(screen.getByText('兑换失败')).toBeOnTheScreen();
  const buttons = () => screen.getAllByRole('button', { name: '兑换' });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(buttons()).toHaveLength(1);
  server.commands.checkin_atv_get = ok({ ...JUNE, coinNum: 100, shopItems: goods(1) });
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('限购(1/2)')).toBeOnTheScreen();
  expect(buttons()).toHaveLength(2);
});

test('a player who comes back after a lost purchase finds it booked, also on a slow line', async () => {
  const goods = (hadBuy: number) => [{ id: 1, rewardId: 1, price: 100, limit: 2, hadBuy }];
  const server = await open({ month: { ...JUNE, coinNum: 300, shopItems: goods(0) } });
  await press('兑换');
  await press('确定');
  expect(screen.getByText('兑换失败')).toBeOnTheScreen();
  screen.unmount();
  server.commands.checkin_atv_get = ok({ ...JUNE, coinNum: 200, shopItems: goods(1) });
  await act(() => jest.advanceTimersByTimeAsync(61_000));
  server.commands.checkin_atv_get = () => lateReply().promise;
  renderApp(<CheckInActScreen />, { user: makeProfile(), roles: [makeRole()] });
  expect(screen.getByText('限购(1/2)')).toBeOnTheScreen();
});

test('a claim waits for a slow reply, since the server may still book it', async () => {
  const late = lateReply();
  const server = await open();
  server.commands.checkin_atv_reward = () => late.promise;
  await press('6/11 领取');
  await act(() => jest.advanceTimersByTimeAsync(40_000));
  late.resolve(ok({ rewards: [points] }));
  await settle();
  expect(screen.getByText('奖励领取成功')).toBeOnTheScreen();
});

test("a claim's late reply says nothing to the next account", async () => {
  const late = lateReply();
  const server = await open();
  server.commands.checkin_atv_reward = () => late.promise;
  setActiveAccount('1');
  await press('6/11 领取');
  setActiveAccount('2');
  late.resolve(ok({ rewards: [points] }));
  await settle();
  expect(screen.queryByText(/奖励已发放|奖励领取成功|领取失败/)).toBeNull();
  expect(server.sent('checkin_atv_get')).toHaveLength(1);
  setActiveAccount('');
});

test('an accepted claim without rewards reloads the month and shows no dialog', async () => {
  const server = await open();
  server.commands.checkin_atv_reward = ok({ rewards: null });
  await press('6/11 领取');
  expect(server.sent('checkin_atv_get')).toHaveLength(2);
  expect(screen.queryByText(/奖励已发放|奖励领取成功/)).toBeNull();
});

test('今日不再提醒 holds for that day only', async () => {
  await open();
  await press('6/11 领取');
  fireEvent.press(screen.getByRole('checkbox'));
  await press('关闭');
  await press('6/10 领取');
  expect(screen.queryByText('奖励领取成功')).toBeNull();

  jest.setSystemTime(new Date(2026, 5, 12));
  await press('6/10 领取');
  expect(screen.getByText('奖励领取成功')).toBeOnTheScreen();
});

test.each([
  ['a price above the balance', 99, { price: 100, limit: 1 }, '限购(0/1)'],
  ['no points at all', 0, { price: 0, limit: 1 }, '限购(0/1)'],
  ['more purchases than the limit', 500, { price: 100, limit: 2, hadBuy: 3 }, '限购(2/2)'],
  ['no limit', 500, { price: 100 }, '限购(0/0)'],
])('goods with %s cannot be bought', async (_case, coinNum, goods, band) => {
  await open({ month: { ...JUNE, coinNum, shopItems: [{ id: 1, rewardId: 1, ...goods }] } });
  expect(screen.getByText(band)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '兑换' })).toBeDisabled();
});

test.each([{ code: 770 }, ok(null)])(
  'a month answered with %j shows no balance and can be loaded again',
  async (reply) => {
    const server = await open();
    server.commands.checkin_atv_get = reply;
    server.commands.checkin_atv_reward = ok();
    await press('6/11 领取');
    expect(screen.queryByText(/已拥有|本周累签/)).toBeNull();

    server.commands.checkin_atv_get = ok({ ...JUNE, coinNum: 1260 });
    await press('加载失败，点击重试');
    expect(screen.getByText('1260')).toBeOnTheScreen();
  },
);

test('the month wheel holds only months in which the check-in ran', async () => {
  const server = await open({ today: '2024-02-10' });
  await press('2月');
  expect(screen.queryByText('3月')).toBeNull();
  fireEvent(screen.getByLabelText('年份'), 'accessibilityAction', {
    nativeEvent: { actionName: 'decrement' },
  });
  await settle();
  await press('确定');
  expect(server.sent('checkin_atv_get').at(-1)).toMatchObject({ year: 2023, month: 8 });
});
