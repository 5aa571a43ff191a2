import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';

import { PRIVATE_STORAGE_KEY } from '@/core/storageKeys';
import { NOTHING_SHARED } from '@/data/records/sharing';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp, renderAppHook } from '@/testing/renderApp';

import { PrivateSettingScreen } from './PrivateSettingScreen';
import { useLocalSwitches } from './useLocalSwitches';

const READ = 'privacy_daily_report_rank_switch';
const SAVE = 'privacy_set_daily_report_rank_switch';
const user = makeProfile();

it('keeps the stored switches when the screen is left before they were read', async () => {
  await AsyncStorage.setItem(PRIVATE_STORAGE_KEY, '{"onlyMe":true}');
  renderAppHook(useLocalSwitches).unmount();
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(await AsyncStorage.getItem(PRIVATE_STORAGE_KEY)).toBe('{"onlyMe":true}');
});

it('does not show sharing as off after a failed load, and needs a role to turn it on', async () => {
  const server = fakeServer({ [READ]: { code: 700 } });
  renderApp(<PrivateSettingScreen />, { user, roles: [] });
  const retry = await screen.findByText('重试');
  expect(screen.queryByText('开启今日数据排行榜')).toBeNull();

  server.commands[READ] = ok(NOTHING_SHARED);
  fireEvent.press(retry);
  fireEvent(await screen.findByLabelText('开启今日数据排行榜'), 'valueChange', true);
  await screen.findByText('该账号下没有角色，请到游戏中创建后再设置');
  expect(server.sent(SAVE)).toEqual([]);
});

it('changes only the roles of a shared record, and drops one that is no longer bound', async () => {
  const record = { ...NOTHING_SHARED, dailyReport: 1, warSong: 1, uids: [1, 99] };
  const server = fakeServer({ [READ]: ok(record), [SAVE]: ok() });
  const roles = [makeRole({ uid: 1 }), makeRole({ uid: 2, name: '岑夜' })];
  renderApp(<PrivateSettingScreen />, { user, roles });
  fireEvent.press(await screen.findByText('所有角色'));
  expect(await screen.findByRole('checkbox', { name: '全部选择' })).not.toBeChecked();
  fireEvent.press(screen.getByText('岑夜'));
  expect(screen.getByRole('checkbox', { name: '全部选择' })).toBeChecked();
  fireEvent.press(screen.getByText('确定'));
  await screen.findByText('设置成功');
  expect(server.sent(SAVE)).toEqual([{ ...record, uids: [1, 2] }]);
});
