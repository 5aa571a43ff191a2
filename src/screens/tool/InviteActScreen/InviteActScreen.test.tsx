import { act, fireEvent, screen } from '@testing-library/react-native';

import { accountBridge } from '@/platform/accountBridge';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { InviteActScreen } from './InviteActScreen';

jest.useFakeTimers();

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

test.each(['请输入对方的邀请码', '确认', '邀请列表'])(
  '%s sends a guest to the login',
  async (name) => {
    const login = jest.spyOn(accountBridge, 'login').mockClear().mockImplementation();
    fakeServer({ invite_get_user_data: ok({}) });
    renderApp(<InviteActScreen />);
    await settle();
    fireEvent.press(screen.getByText(name));
    expect(login).toHaveBeenCalledTimes(1);
  },
);

test('a refused load does not read as nobody invited, and can be repeated', async () => {
  const server = fakeServer({ invite_get_user_data: { code: 900 } });
  renderApp(<InviteActScreen />, { user: makeProfile() });
  await settle();
  expect(screen.queryByText('0位')).toBeNull();
  fireEvent.press(screen.getByLabelText('分享'));
  expect(screen.getByText('邀请码还未加载，请稍后再试')).toBeOnTheScreen();

  server.commands.invite_get_user_data = ok({ count: 2 });
  fireEvent.press(screen.getByText('加载失败，点击重试'));
  await settle();
  expect(screen.getByText('2位')).toBeOnTheScreen();
});

test('a code is sent once at a time, and a lost request is reported', async () => {
  const late = lateReply();
  const server = fakeServer({ invite_accept: () => late.promise });
  renderApp(<InviteActScreen />, { user: makeProfile() });
  const field = screen.getByPlaceholderText('请输入对方的邀请码');
  fireEvent.changeText(field, '012345');
  fireEvent.press(screen.getByText('确认'));
  fireEvent(field, 'submitEditing');
  await settle();
  late.reject(new Error('lost'));
  await settle();
  expect(server.sent('invite_accept')).toEqual([{ code: '012345' }]);
  expect(screen.getByText('接受邀请失败')).toBeOnTheScreen();
});
