import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { FirstRewardStatus } from '@/core/enums/contest';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { BDActScreen } from './BDActScreen';
import { Steps } from './Steps';

jest.mock('@/platform/album', () => ({}));

const CLAIM = 'bdcompetition_atv_get_first_reward';
const CONFIG = { all_functype: { cfg: null }, all_career_functypes: { cfg: null } };
const POINTS = { itemid: 1, itemtype: 'COIN', itemname: '积分', itemcount: 10000 };

const lost = () => Promise.reject(new TypeError('Network request failed'));

function open(commands: Parameters<typeof fakeServer>[0], params?: object) {
  const server = fakeServer({
    get_kv_config: ok(CONFIG),
    bdcompetition_atv_allskill: ok(null),
    bdcompetition_atv_person: ok({
      firstRewardStatus: FirstRewardStatus.TODO,
      rewards: [{ items: [POINTS] }],
    }),
    ...commands,
  });
  renderApp(<BDActScreen />, { route: 'bdActScreen', user: makeProfile(), params });
  return server;
}

test.each([
  ['refused', { code: 701 }, '服务数据获取失败，请稍后再试.'],
  ['lost', lost, '服务数据获取失败，请稍后再试'],
  ['null', ok(null), '服务数据获取失败，请稍后再试'],
])('a configuration that is %s is toasted, and can be loaded again', async (_, reply, toast) => {
  const server = open({ get_kv_config: reply, bdcompetition_atv_person: lost });
  await screen.findByText(toast);
  server.commands.get_kv_config = ok(CONFIG);
  fireEvent.press(await screen.findByText('重试'));
  const retry = await screen.findByText('加载失败，点击重试');
  server.commands.bdcompetition_atv_person = ok({ rewards: [{ items: [POINTS] }] });
  fireEvent.press(retry);
  await screen.findByLabelText('积分 未达成');
});

test.each([
  [ok(), '奖励已领取', '已领取'],
  [{ code: 731 }, '奖励已领取', '已领取'],
  [{ code: 734 }, '游戏服维护中，请稍后再来领取', '可领取'],
  [undefined, '领取失败', '已领取'],
])('a double tap claims once; the reply %j shows %s', async (reply, toast, state) => {
  const late = lateReply();
  const server = open({ [CLAIM]: () => late.promise });
  const tile = await screen.findByLabelText('积分 可领取');
  fireEvent.press(tile);
  fireEvent.press(tile);
  await act(async () => undefined);
  expect(screen.queryByText('奖励已领取')).toBeNull();

  const { TODO, DONE } = FirstRewardStatus;
  server.commands.bdcompetition_atv_person = ok({
    firstRewardStatus: state === '可领取' ? TODO : DONE,
    rewards: [{ items: [POINTS] }],
  });
  await act(async () => late.resolve(reply ?? lost()));
  await screen.findByText(toast);
  await screen.findByLabelText(`积分 ${state}`);
  expect(server.sent(CLAIM)).toEqual([{ id: '082303' }]);
});

test.each([
  [undefined, '公布结果日期待定'],
  [{ introCfg: { stepConfig: null } }, '公布结果日期待定'],
  [{ introCfg: { stepConfig: [{ title: '公布', time: '2031-09-05' }] } }, '09月05日公布结果'],
])('a link to the best entries announces their date: %j', async (act_bdcompetition, notice) => {
  const config = { ...CONFIG, act_bdcompetition, act_bdcompetition_best: { datas: null } };
  open({ get_kv_config: ok(config) }, { tab: '2' });
  await screen.findByText(notice);
  expect(screen.queryByLabelText('分享')).toBeNull();
});

test.each([
  [[-1], '0%'],
  [[-1, 1], '100%'],
  [[-1, 1, 2], '50%'],
  [[1, 2, 3], '0%'],
  [[-3, -2, -1], '100%'],
])('steps on the days %j light %s of the track', (days, width) => {
  const steps = days.map((day) => ({ title: `${day}`, time: dayjs().add(day, 'day').valueOf() }));
  renderApp(<Steps steps={steps} />);
  expect(screen.getByTestId('lit-track')).toHaveStyle({ width: width as `${number}%` });
});
