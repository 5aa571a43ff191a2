import { act, fireEvent, screen } from '@testing-library/react-native';

import { Text } from '@/components/Text';
import type { RouteName } from '@/core/routes';
import { loadUserAvatars } from '@/data/account/roles';
import { clearUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';
import { fakeServer, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

import { AccountGuard } from './AccountGuard';

jest.mock('expo-splash-screen');

const CONTENT = 'content';
const LOG_IN = '立即登录';
const BIND = '前往绑定角色';
const PLAYERS = {
  guest: {},
  roleless: { user: makeProfile() },
  player: { user: makeProfile(), roles: [makeRole()] },
};
type Who = keyof typeof PLAYERS;

const open = (who: Who, name: RouteName, params?: object) =>
  renderApp(
    <AccountGuard route={{ name, params }}>
      <Text>{CONTENT}</Text>
    </AccountGuard>,
    PLAYERS[who],
  );

test.each<[Who, RouteName, object | undefined, string]>([
  ['guest', 'topicScreen', undefined, CONTENT],
  ['guest', 'personInfoEditScreen', undefined, LOG_IN],
  ['roleless', 'personInfoEditScreen', undefined, CONTENT],
  ['guest', 'dailyRankScreen', undefined, LOG_IN],
  ['roleless', 'dailyRankScreen', undefined, BIND],
  ['player', 'dailyRankScreen', undefined, CONTENT],
  ['roleless', 'collectionListScreen', { type: 'my' }, BIND],
  ['roleless', 'collectionListScreen', { type: 'other' }, CONTENT],
  ['guest', 'collectionListScreen', { type: 'other' }, LOG_IN],
  ['roleless', 'exploreProcessScreen', { type: 'map', userType: 'my' }, BIND],
  ['roleless', 'exploreProcessScreen', { type: 'map', userType: 'other' }, CONTENT],
])('a %s on %s with %j sees "%s"', async (who, name, params, text) => {
  open(who, name, params);
  expect(await screen.findByText(text)).toBeTruthy();
});

test('a login that ends takes the open screen away', async () => {
  open('player', 'myDressScreen');
  act(() => void store.dispatch(clearUserInfo()));
  await screen.findByText(LOG_IN);
  expect(screen.queryByText(CONTENT)).toBeNull();
});

test('roles that are loading, or failed to load, are not reported as none', async () => {
  let reply: (value: object) => void;
  const server = fakeServer({ avatar_my_roles: () => new Promise((done) => (reply = done)) });
  void loadUserAvatars();
  open('roleless', 'weekReportOverviewScreen');
  await screen.findByText('加载中');
  expect(screen.queryByText(BIND)).toBeNull();

  await act(async () => reply({ code: 500 }));
  server.commands.avatar_my_roles = ok({ avatars: [makeRole()] });
  fireEvent.press(await screen.findByText('点此刷新试试'));
  await screen.findByText(CONTENT);
});
