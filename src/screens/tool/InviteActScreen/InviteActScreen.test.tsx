import { act, fireEvent, screen } from '@testing-library/react-native';

import { accountBridge } from '@/platform/accountBridge';
import { fakeServer, lateReply } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { InviteActScreen } from './InviteActScreen';

jest.useFakeTimers();

const settle = () => act(() => jest.advanceTimersByTimeAsync(100));

test.each(['请输入对方的邀请码', '确认', '邀请列表'])(
  '%s sends a guest to the login',
  async (name) => {
    const login = jest.spyOn(accountBridge, 'login').mockClear().mockImplementation();
    fakeServer();
    renderApp(<InviteActScreen />);
    await settle();
    fireEvent.press(screen.getByText(name));
    expect(login).toHaveBeenCalledTimes(1);
  },
);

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
