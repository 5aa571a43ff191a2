import { act, fireEvent, screen } from '@testing-library/react-native';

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
