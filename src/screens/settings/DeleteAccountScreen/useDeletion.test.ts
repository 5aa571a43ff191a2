import { act, screen, waitFor } from '@testing-library/react-native';

import { BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import { DeleteAccountAction } from '@/data/account/deletion';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile } from '@/testing/records';
import { renderAppHook } from '@/testing/renderApp';

import { useDeletion } from './useDeletion';

const { AT_ONCE } = DeleteAccountAction;
const DELETED = ok({ action: AT_ONCE, deltime: '2026-01-01 08:00:00' });

function setUp(reply: object) {
  fakeServer({ accountdel_delete: reply });
  const onLogout = jest.fn();
  EventBus.on(BUS_EVENT_LOGOUT, onLogout);
  const options = { route: 'deleteAccountScreen', user: makeProfile() } as const;
  return { onLogout, ...renderAppHook(useDeletion, options) };
}

afterEach(() => EventBus.removeAllListeners(BUS_EVENT_LOGOUT));

it('logs out when the player swipes back from the result', async () => {
  const { result, navigation, onLogout } = setUp(DELETED);
  await act(() => result.current.requestDeletion(AT_ONCE));
  expect(onLogout).not.toHaveBeenCalled();
  act(() => navigation.goBack());
  await waitFor(() => expect(onLogout).toHaveBeenCalledTimes(1));
});

it('logs out when the deletion succeeds after the player has left', async () => {
  const late = lateReply();
  const { result, navigation, onLogout } = setUp(() => late.promise);
  const request = result.current.requestDeletion(AT_ONCE);
  act(() => navigation.goBack());
  late.resolve(DELETED);
  await act(() => request);
  await waitFor(() => expect(onLogout).toHaveBeenCalledTimes(1));
});

it.each([
  ['an unconfirmed identity', { code: 604 }, '身份验证失败'],
  ['a lost request', () => Promise.reject(new Error('lost')), '删除账号操作失败'],
])('reports %s and keeps the login', async (_, reply, toast) => {
  const { result, navigation, onLogout } = setUp(reply);
  await act(() => result.current.requestDeletion(AT_ONCE));
  expect(screen.getByText(toast)).toBeTruthy();
  expect(result.current.result).toBeUndefined();
  act(() => navigation.goBack());
  await act(() => new Promise((resolve) => setTimeout(resolve)));
  expect(onLogout).not.toHaveBeenCalled();
});
