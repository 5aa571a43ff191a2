import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';

import {
  dropUnfinishedWork,
  loginWithTicket,
  logout,
  stopTokenRefresh,
} from '@/data/account/session';
import { connectSocial } from '@/data/social/connection';
import { claimReward } from '@/data/welfare/claimReward';
import { CreateBDScreen } from '@/screens/bd/CreateBDScreen/CreateBDScreen';
import { NotifyHomeScreen } from '@/screens/notify/NotifyHomeScreen';
import { PersonNickEditScreen } from '@/screens/personCenter/profile/PersonNickEditScreen';
import { PersonSignatureEditScreen } from '@/screens/personCenter/profile/PersonSignatureEditScreen';
import { EquipmentFeedbackScreen } from '@/screens/settings/feedback/EquipmentFeedbackScreen';
import { getCurrentRole } from '@/store/currentRole';
import { useAppSelector } from '@/store/hooks';
import { addBdTopic, getCreatedBdInfo, getGameIndex, setGameIndex } from '@/store/slices/bd';
import { chooseRole } from '@/store/slices/chosenRoles';
import { setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { getInitialized, setInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';
import { fakeServer, lateReply, ok } from '@/testing/fakeServer';
import { makeProfile, makeRole } from '@/testing/records';
import { renderApp } from '@/testing/renderApp';

jest.mock('@/data/social/connection');
jest.mock('@/platform/secureStore', () => ({
  secureStore: require('@/platform/keyValueStorage').keyValueStorage,
}));

const roles = [1, 2, 3].map((uid) => makeRole({ uid, careerId: uid, defaultRole: uid === 1 }));

const type = (label: RegExp) => (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(label), text);

interface Work {
  Screen: ComponentType;
  params?: object;
  start: () => void;
  read: () => unknown;
}

const WORK: Record<string, Work> = {
  "a build's role, library and topics": {
    Screen: CreateBDScreen,
    // Where the link led, before the player chose something else.
    params: { uid: '2', gameIndex: '0' },
    start: () => {
      store.dispatch(chooseRole({ context: 'bdCreate', uid: 3 }));
      store.dispatch(setGameIndex(1));
      store.dispatch(addBdTopic({ name: '速刷' }));
    },
    read: () => {
      const state = store.getState();
      const topics = getCreatedBdInfo(state).topics.map(({ name }) => name);
      return [getCurrentRole(state, 'bdCreate')?.uid, getGameIndex(state), ...topics];
    },
  },
  'a nickname': {
    Screen: PersonNickEditScreen,
    start: () => fireEvent.changeText(screen.getByLabelText('昵称'), '新名字'),
    read: () => screen.getByLabelText('昵称').props.value,
  },
  'a signature': {
    Screen: PersonSignatureEditScreen,
    start: () => type(/签名/)('夜里在线'),
    read: () => screen.getByPlaceholderText(/签名/).props.value,
  },
  feedback: {
    Screen: EquipmentFeedbackScreen,
    start: () => type(/Tarnel/)('长剑的数值有误'),
    read: () => screen.getByPlaceholderText(/Tarnel/).props.value,
  },
  'unread marks': {
    Screen: NotifyHomeScreen,
    start: () => void store.dispatch(setUnReadNotifyCountInfo({ like: 3 })),
    read: () => !!screen.queryByLabelText('收到的赞，3条未读'),
  },
};

/** Unmounts the screen during a login, as the root stack does. */
const Rebuilt = ({ Screen }: Pick<Work, 'Screen'>) =>
  useAppSelector(getInitialized) ? <Screen /> : null;

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

/** The screens are rebuilt once the new login is connected. */
async function switchLogin(login: () => Promise<void>) {
  const connection = lateReply();
  jest.mocked(connectSocial).mockImplementation(async () => {
    await connection.promise;
    store.dispatch(setInitialized(true));
  });
  await act(async () => {
    void login();
    await settle();
  });
  await act(async () => {
    connection.resolve(null);
    await settle();
  });
}

const logIn = (account: string) => switchLogin(() => loginWithTicket(account));

async function logOut() {
  await act(async () => {
    dropUnfinishedWork();
    await logout();
    await settle();
  });
}

beforeEach(() => {
  fakeServer({
    user_login: ({ sauthstr }: { sauthstr: string }) =>
      ok({
        token: sauthstr,
        tavkit_social_token: sauthstr,
        userinfo: makeProfile({ appuid: Number(sauthstr) }),
      }),
    guest_login: ok({ token: 'guest' }),
    avatar_my_roles: ok({ avatars: roles }),
  });
});
afterAll(stopTokenRefresh);

describe.each(Object.entries(WORK))('%s', (_name, { Screen, params, start, read }) => {
  test.each([
    ['comes back after a renewed login', () => logIn('7'), true],
    ['is not shown to another account', () => logIn('8'), false],
    ['is gone after a logout', () => logOut().then(() => logIn('7')), false],
  ])('%s', async (_case, change, comesBack) => {
    await logIn('7');
    renderApp(<Rebuilt Screen={Screen} />, { route: 'createBDScreen', params });
    await act(settle);
    const before = read();
    act(start);
    await act(settle);
    const written = read();
    expect(written).not.toEqual(before);

    await change();
    if (comesBack) expect(read()).toEqual(written);
    else expect(read()).not.toEqual(written);
  });
});

test.each([
  ['a renewed login', () => logIn('7'), 1],
  ['a logout', () => logOut().then(() => logIn('7')), 1],
  ['another account has taken over', () => logIn('8'), 2],
])('a purchase under way after %s', async (key, change, times) => {
  const send = jest.fn(() => new Promise<never>(() => undefined));
  const buy = () => claimReward({ key, send, onAccepted: jest.fn() });
  await logIn('7');
  buy();
  await change();
  buy();
  await settle();
  expect(send).toHaveBeenCalledTimes(times);
});

test("a guest's feedback is there after the login that sends it", async () => {
  await logIn('7');
  await logOut();
  renderApp(<Rebuilt Screen={EquipmentFeedbackScreen} />);
  WORK.feedback.start();
  const written = WORK.feedback.read();
  await logIn('8');
  expect(WORK.feedback.read()).toBe(written);
});

test('what a guest wrote replaces what an expired login had interrupted', async () => {
  await logIn('7');
  renderApp(<Rebuilt Screen={EquipmentFeedbackScreen} />);
  WORK.feedback.start();
  await switchLogin(logout);
  type(/Tarnel/)('弓的数值也有误');
  await logIn('7');
  expect(WORK.feedback.read()).toBe('弓的数值也有误');
});
