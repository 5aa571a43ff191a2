import AsyncStorage from '@react-native-async-storage/async-storage';

import { AccountChanged } from '@/core/activeLogin';
import { queryClient } from '@/core/queries';
import { basePost } from '@/core/request';
import { showToast } from '@/core/toast';
import * as commands from '@/data/account/commands';
import { connectSocial } from '@/data/social/connection';
import { accountBridge } from '@/platform/accountBridge';
import * as bd from '@/store/slices/bd';
import { chooseRole } from '@/store/slices/chosenRoles';
import { clearModalConfig, getModalName, showModal } from '@/store/slices/modal';
import { updateNewsInfo } from '@/store/slices/newsCreate';
import { setSystemNotifiers, setUnReadNotifyCountInfo } from '@/store/slices/notify';
import { setInitialized, updateIntentState } from '@/store/slices/runtime';
import { setSearchVal } from '@/store/slices/search';
import { setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';
import { fakeServer, lateReply } from '@/testing/fakeServer';

import {
  doGuestLogin,
  doubtLogin,
  leaveLogin,
  loginWithTicket,
  logout,
  refreshAllToken,
  replaceRefusedLogin,
  startSession,
  stopTokenRefresh,
} from './session';
import { getSession } from './sessionState';

jest.mock('@/core/toast');
jest.mock('@/data/account/commands');
jest.mock('@/data/social/connection');
jest.mock('@/platform/secureStore', () => ({
  secureStore: require('@/platform/keyValueStorage').keyValueStorage,
}));
jest.mock('@/platform/accountBridge', () => ({
  accountBridge: {
    login: jest.fn(),
    logout: jest.fn(),
    setPropStrOnLoginSuccess: jest.fn(),
    drpf: jest.fn(),
  },
}));

const server = jest.mocked(commands);
const user = (appuid: number) => ({ appuid, nickname: `player ${appuid}`, headurl: '' });
const role = (uid: number) => ({ uid, name: 'role', defaultRole: true }) as never;
const loginOf = (appuid: number) => ({
  code: 200,
  data: {
    token: `token ${appuid}`,
    tavkit_social_token: `social ${appuid}`,
    userinfo: user(appuid),
  },
});
/** A reply that the test resolves by hand. */
function later<Reply>() {
  let answer!: (reply: Reply) => void;
  const reply = new Promise<Reply>((resolve) => (answer = resolve));
  return { reply, answer };
}
const settled = () => new Promise(setImmediate);
const connections = () => jest.mocked(connectSocial).mock.calls.map(([token]) => token);
const current = () => store.getState();

beforeEach(async () => {
  jest.clearAllMocks();
  await AsyncStorage.clear();
  await AsyncStorage.setItem('clientsn', 'serial');
  jest.mocked(connectSocial).mockImplementation(async () => {
    store.dispatch(setInitialized(true));
  });
  server.guestLogin.mockResolvedValue({ code: 200, data: { token: 'guest' } });
  server.authUserLogin.mockImplementation(async (ticket) => loginOf(Number(ticket)));
  server.fetchUserAvatars.mockResolvedValue({ code: 200, data: { avatars: [role(7)] } });
  await doGuestLogin();
  jest.clearAllMocks();
});
afterAll(stopTokenRefresh);

describe('start', () => {
  test('without a stored login it logs in as a guest, whoever was there before', async () => {
    store.dispatch(setUserInfo(user(1)));
    await startSession();
    expect(accountBridge.login).not.toHaveBeenCalled();
    expect(connections()).toEqual(['guest']);
    expect(current().user.userInfo).toBeNull();
  });

  test('with one the account bridge is asked, and its ticket logs the account in', async () => {
    await AsyncStorage.setItem('loginToken', 'earlier');
    await startSession();
    expect(accountBridge.login).toHaveBeenCalledTimes(1);
    await loginWithTicket('5');
    await settled();
    expect(connections()).toEqual(['social 5']);
    expect(await AsyncStorage.getItem('loginToken')).toBe('token 5');
    expect(await AsyncStorage.getItem('appuid')).toBe('5');
    expect(current().user).toMatchObject({ userInfo: { appuid: 5 }, avatars: [{ uid: 7 }] });
  });

  test('a login already started by a refused command does not time out later', async () => {
    await AsyncStorage.setItem('loginToken', 'earlier');
    const login = later<ReturnType<typeof loginOf>>();
    server.authUserLogin.mockReturnValueOnce(login.reply);
    jest.useFakeTimers();
    void loginWithTicket('5');
    await startSession();
    void loginWithTicket('5');
    login.answer(loginOf(5));
    await jest.advanceTimersByTimeAsync(60_000);
    jest.useRealTimers();
    expect(connections()).toEqual(['social 5']);
  });

  test('closing the login page continues as a guest, on the next launch too', async () => {
    await AsyncStorage.setItem('loginToken', 'earlier');
    await startSession();
    await leaveLogin();
    await settled();
    expect(connections()).toEqual(['guest']);
    expect(await AsyncStorage.getItem('loginToken')).toBeNull();
  });

  test('without a server it can be retried', async () => {
    server.guestLogin.mockRejectedValueOnce(new Error('no network'));
    await startSession();
    expect(getSession().status).toBe('failed');
    await startSession();
    expect(getSession().status).toBe('ready');
  });
});

describe('login', () => {
  test('of two concurrent ones the later wins', async () => {
    const first = later<never>();
    server.authUserLogin.mockReturnValueOnce(first.reply);
    const running = loginWithTicket('1');
    await settled();
    const logins = [running, ...['2', '3', '3'].map(loginWithTicket)];
    first.answer(loginOf(1) as never);
    await Promise.all(logins);
    expect(connections()).toEqual(['social 1', 'social 3']);
    expect(current().user.userInfo?.appuid).toBe(3);
    expect(current().runtime.token).toBe('token 3');
  });

  test('a refused one ends in a guest, and the next start tries the stored one again', async () => {
    await loginWithTicket('5');
    server.authUserLogin.mockResolvedValueOnce({ code: 500, message: 'no' });
    await loginWithTicket('6');
    expect(showToast).toHaveBeenCalledWith('登录失败');
    expect(accountBridge.logout).toHaveBeenCalled();
    expect(connections()).toEqual(['social 5', 'guest']);
    expect(current().user.userInfo).toBeNull();
    expect(await AsyncStorage.getItem('loginToken')).toBe('token 5');
  });

  test('the guest after a refused one has no token, and is asked to log in like any guest', async () => {
    fakeServer({ open: { code: 200 }, closed: { code: 401 } });
    const sending = jest.spyOn(globalThis, 'fetch');
    const identityAt = async (url: string) => {
      await basePost({ url });
      return sending.mock.lastCall?.[1]?.headers;
    };
    await loginWithTicket('5');
    server.authUserLogin.mockResolvedValueOnce({ code: 500, message: 'no' });
    await loginWithTicket('5');
    expect(await identityAt('closed')).toMatchObject({ token: '', appuid: '' });
    expect(current().runtime.token).toBe('');
    expect(accountBridge.login).toHaveBeenCalledTimes(1);
    await refreshAllToken();
    expect(server.checkAndUpdateUserToken).not.toHaveBeenCalled();

    await loginWithTicket('5');
    expect(await identityAt('open')).toMatchObject({ token: 'token 5', appuid: '5' });
  });

  test.each([
    ['5', [role(7)]],
    ['6', []],
  ])("until the roles of %s have loaded, nobody else's show", async (ticket, roles) => {
    await loginWithTicket('5');
    await settled();
    server.fetchUserAvatars.mockReturnValueOnce(later<never>().reply);
    await loginWithTicket(ticket);
    expect(current().user.avatars).toEqual(roles);
  });

  test.each([
    ['the same account', () => loginWithTicket('5'), '&token=act-5'],
    ['another account', () => loginWithTicket('6'), ''],
    ['a guest after a ban', logout, ''],
    ['a guest after a refused login', () => loginWithTicket('refused'), ''],
  ])('the open web page is rebuilt for %s', async (_who, change, token) => {
    const page = 'http://localhost:7000/pages/own?q=1';
    await loginWithTicket('5');
    const params = { url: `${page}&token=act-5`, title: '活动' };
    store.dispatch(updateIntentState({ name: 'webviewScreen', params }));
    server.authUserLogin.mockImplementation(async (ticket) =>
      Number(ticket) ? loginOf(Number(ticket)) : { code: 500 },
    );
    await change();
    expect(current().runtime.intentState?.params).toEqual({ url: page + token, title: '活动' });
  });

  test('one without a token fails', async () => {
    server.authUserLogin.mockResolvedValueOnce({ code: 200, data: { userinfo: user(5) } as never });
    await loginWithTicket('5');
    expect(connections()).toEqual(['guest']);
    expect(current().user.userInfo).toBeNull();
  });

  test('one that can not be stored ends in a guest too', async () => {
    jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
    await loginWithTicket('5');
    expect(showToast).toHaveBeenCalledWith('登录失败');
    expect(connections()).toEqual(['guest']);
    expect(current().user.userInfo).toBeNull();
  });

  test.each([
    ['browser', new TypeError('Failed to fetch')],
    ['phone', new Error('fetch failed: The Internet connection appears to be offline.')],
  ])('one that reaches no server from a %s can be retried', async (_where, failure) => {
    await AsyncStorage.setItem('loginToken', 'earlier');
    store.dispatch(setInitialized(false));
    server.authUserLogin.mockRejectedValueOnce(failure);
    await loginWithTicket('5');
    expect(getSession().status).toBe('failed');
    expect(accountBridge.logout).not.toHaveBeenCalled();
    await loginWithTicket('5');
    expect(getSession().status).toBe('ready');
    expect(connections()).toEqual(['social 5']);
  });

  test('a draft waits for its own player, and is gone for the next', async () => {
    await loginWithTicket('5');
    store.dispatch(updateNewsInfo({ content: '还没写完' }));
    await logout();
    await loginWithTicket('5');
    expect(current().newsCreate.newsInfo.content).toBe('还没写完');
    await loginWithTicket('6');
    expect(current().newsCreate.newsInfo.content).toBe('');
  });

  test("a build's draft and the chosen roles wait for their own player too", async () => {
    const work = () => {
      const { bd: build, chosenRoles } = current();
      return [build.createdBdInfo.title, build.gameIndex, chosenRoles];
    };
    const none = ['', undefined, {}];
    await loginWithTicket('5');
    store.dispatch(chooseRole({ context: 'bdCreate', uid: 7 }));
    store.dispatch(bd.setCreatedBdInfo({ title: '冰法' }));
    store.dispatch(bd.setGameIndex(1));
    const written = work();
    await logout();
    await loginWithTicket('5');
    expect(work()).toEqual(written);
    await loginWithTicket('6');
    expect(work()).toEqual(none);
  });

  test.each([
    [
      'closes what the account before had open',
      { modalName: 'UnbindAvatar', payload: {} },
      undefined,
    ],
    ['leaves an update open', { modalName: 'AppUpdate', payload: {} }, 'AppUpdate'],
  ] as const)('another account %s', async (_case, modal, name) => {
    await loginWithTicket('5');
    store.dispatch(showModal(modal));
    await loginWithTicket('6');
    expect(getModalName(current())).toBe(name);
    store.dispatch(clearModalConfig());
  });

  test('closing its page leaves an account alone whose login still holds', async () => {
    await loginWithTicket('5');
    await leaveLogin();
    expect(current().user.userInfo?.appuid).toBe(5);
    doubtLogin();
    await leaveLogin();
    expect(current().user.userInfo).toBeNull();
  });

  test.each([
    ['at once is forgotten', 1000, 1],
    ['a minute later is kept', 60_000, 0],
  ])('a saved one that is refused again %s', async (_when, pause, timesForgotten) => {
    jest.useFakeTimers({ now: Date.now() + 10 * pause + 60_000 });
    for (const _ of [1, 2]) {
      await loginWithTicket('5');
      // Each of the commands in flight is refused.
      doubtLogin();
      doubtLogin();
      jest.advanceTimersByTime(pause);
    }
    jest.useRealTimers();
    expect(accountBridge.logout).toHaveBeenCalledTimes(timesForgotten);
  });

  test('a guest takes over from a refused social token, but not from the login that renews it', async () => {
    const renewed = later<never>();
    server.authUserLogin.mockReturnValueOnce(renewed.reply);
    const steps = [loginWithTicket('5'), replaceRefusedLogin()];
    renewed.answer(loginOf(5) as never);
    await Promise.all(steps);
    expect(connections()).toEqual(['social 5']);
    await replaceRefusedLogin();
    expect(connections()).toEqual(['social 5', 'guest']);
  });

  test('a refused social token that cannot be renewed leaves the guest nothing of the account', async () => {
    await loginWithTicket('5');
    store.dispatch(setUnReadNotifyCountInfo({ like: 3 }));
    queryClient.setQueryData(['own posts'], []);
    server.authUserLogin.mockResolvedValueOnce({ code: 500, message: 'no' });
    await Promise.all([replaceRefusedLogin(), loginWithTicket('5')]);
    expect(current().notify.unReadNotifyCountInfo.like).toBe(0);
    expect(queryClient.getQueryData(['own posts'])).toBeUndefined();
  });

  test('a refused social token that nothing replaces returns to the start screen', async () => {
    await loginWithTicket('5');
    server.guestLogin.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    server.authUserLogin.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    await Promise.all([replaceRefusedLogin(), loginWithTicket('5')]);
    expect(current().runtime.initialized).toBe(false);
    expect(getSession().status).toBe('failed');
  });

  test('a reply counts while its login is renewed, but not for the next account', async () => {
    await loginWithTicket('5');
    const [own, foreign] = [lateReply(), lateReply()];
    fakeServer({ own: () => own.promise, foreign: () => foreign.promise });
    const sent = [basePost({ url: 'own' }), basePost({ url: 'foreign' })];
    await replaceRefusedLogin();
    own.resolve({ code: 200 });
    expect(await sent[0]).toEqual({ code: 200 });
    await loginWithTicket('6');
    foreign.resolve({ code: 200 });
    await expect(sent[1]).rejects.toThrow(AccountChanged);
  });

  test('a role list that fails leaves its reason', async () => {
    server.fetchUserAvatars.mockResolvedValueOnce({ code: 500, message: 'busy' });
    await loginWithTicket('5');
    await settled();
    expect(current().user).toMatchObject({ avatars: [], avatarError: 'busy' });
    expect(getSession().isLoadingRoles).toBe(false);
  });
});

describe('logout', () => {
  test('clears all account data, including replies still in flight', async () => {
    const roles = later<never>();
    server.fetchUserAvatars.mockReturnValueOnce(roles.reply);
    await loginWithTicket('5');
    store.dispatch(setSystemNotifiers([{ mailId: '1' }] as never));
    store.dispatch(setSearchVal('隐秘'));
    queryClient.setQueryData(['own posts'], []);
    await logout();
    roles.answer({ code: 200, data: { avatars: [role(7)] } } as never);
    await settled();
    expect(current().user).toMatchObject({ userInfo: null, avatars: [] });
    expect(current().notify.systemNotifiers).toEqual([]);
    expect(current().search.searchValue).toBe('');
    expect(queryClient.getQueryData(['own posts'])).toBeUndefined();
    expect(await AsyncStorage.getItem('loginToken')).toBeNull();
    expect(connections()).toEqual(['social 5', 'guest']);
  });

  test('of a guest changes nothing', async () => {
    await logout();
    await settled();
    expect(connections()).toEqual([]);
    expect(current().runtime.initialized).toBe(true);
  });

  test('a renewed token counts only for the login that asked for it', async () => {
    await loginWithTicket('5');
    server.checkAndUpdateUserToken.mockResolvedValueOnce({ code: 200, data: { token: 'new' } });
    await refreshAllToken();
    expect(await AsyncStorage.getItem('loginToken')).toBe('new');
    expect(current().runtime.token).toBe('new');

    const renewal = later<never>();
    server.checkAndUpdateUserToken.mockReturnValueOnce(renewal.reply);
    const refresh = refreshAllToken();
    await logout();
    renewal.answer({ code: 200, data: { token: 'late' } } as never);
    await refresh;
    expect(await AsyncStorage.getItem('loginToken')).toBeNull();
    expect(current().runtime.token).toBe('');
  });
});
