import { readActiveLogin, setActingAsGuest, setActiveAccount } from '@/core/activeLogin';
import { ensureClientSerial } from '@/core/clientSerial';
import { ECode } from '@/core/enums/replyCode';
import { isUnreachable } from '@/core/isUnreachable';
import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import type { LoginReply } from '@/core/records/account';
import { report } from '@/core/report';
import { getRoute } from '@/core/routes';
import { isTest } from '@/core/settings';
import { getStorageStringItem, removeStorageItem, writeStorage } from '@/core/storage';
import { BD_ACT_DRAFT_KEY, STORAGE_KEY_APP_UID, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { createTurns } from '@/core/turns';
import { isOwnAddress } from '@/core/webAddress';
import { authUserLogin, checkAndUpdateUserToken, guestLogin } from '@/data/account/commands';
import { dropInterruptedWork } from '@/data/account/interruptedWork';
import { dropRoleLoads, loadUserAvatars } from '@/data/account/roles';
import { getSession, setSession } from '@/data/account/sessionState';
import { connectSocial } from '@/data/social/connection';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';
import { clearModalConfig, getModalName } from '@/store/slices/modal';
import { dropAccountDrafts, dropAllDrafts } from '@/store/slices/newsCreate';
import {
  getIntentState,
  setInitialized,
  updateIntentState,
  updateIpInfo,
  updateToken,
} from '@/store/slices/runtime';
import {
  clearUserInfo,
  getAppUid,
  getUserInfo,
  setUserInfo,
  updateAvatars,
} from '@/store/slices/user';
import { resetAccountState, store } from '@/store/store';

const REFRESH_MS = 3600000;
/** Longer than a new login and its first commands take. */
const REFUSED_AGAIN_MS = 15000;
/** If the account SDK is silent for this long, the app starts as a guest. */
const BRIDGE_WAIT_MS = 20000;

/** Logins and logouts run one after another, so that no two accounts are ever mixed. */
const inTurn = createTurns();
let refreshTimer: ReturnType<typeof setInterval> | undefined;
let bridgeTimer: ReturnType<typeof setTimeout> | undefined;
let latestTicket = '';
/** The account that was logged in last in this run. */
let latestUserId = '';
/** The servers refused the stored login, or haven't been asked yet. */
let isLoginInDoubt = true;
let refusedAt = -Infinity;
/** Stays true while a guest's connection stands in for a login that is being renewed. */
let areScreensOfAccount = false;

/** Unfinished work waits for its player's next login, but is not for another account. */
function forgetAccountData(keepsWork: boolean): void {
  store.dispatch(resetAccountState({ keepsWork }));
  queryClient.getQueryCache().clear();
  // A question to one player must not be answered by another; an update concerns both.
  const modal = getModalName(store.getState());
  if (modal !== 'AppUpdate' && modal !== 'ForceHotfix') store.dispatch(clearModalConfig());
}

/** The web view is rebuilt at its address, which ends in a token made for the account that opened it. */
function forgetActivityToken(): void {
  const intent = getIntentState(store.getState());
  const { url } = (intent?.params ?? {}) as { url?: unknown };
  if (!intent || typeof url !== 'string' || !isOwnAddress(url)) return;
  const params = { ...intent.params, url: url.replace(/[?&]token=[^&]*$/, '') };
  store.dispatch(updateIntentState({ ...intent, params }));
}

/** A screen about the former account's roles would request them in the next one's name. */
function leavePersonalRoute(): void {
  const intent = getIntentState(store.getState());
  if (intent && getRoute(intent.name)?.personal) {
    store.dispatch(updateIntentState({ name: 'drawerScreen' }));
  }
}

/** For a logout that the player asks for. A login that only ran out keeps what they were writing. */
export function dropUnfinishedWork(): void {
  store.dispatch(resetAccountState({ keepsWork: false }));
  store.dispatch(dropAllDrafts());
  dropInterruptedWork();
  removeStorageItem(BD_ACT_DRAFT_KEY).catch((error: unknown) => log.error('drop drafts', error));
}

/** Takes the screens down, so that they are rebuilt for a guest. */
function closeAccountScreens(): void {
  areScreensOfAccount = false;
  store.dispatch(setInitialized(false));
  forgetAccountData(true);
  forgetActivityToken();
  leavePersonalRoute();
}

async function connectAsGuest(): Promise<void> {
  clearTimeout(bridgeTimer);
  setSession({ status: 'starting' });
  setActingAsGuest(true);
  // While a login is being renewed its screens stay, and still need the replies to what they sent.
  if (!areScreensOfAccount) setActiveAccount('');
  store.dispatch(updateToken(''));
  // A guest's connection must not be used under an account's name.
  dropRoleLoads();
  store.dispatch(clearUserInfo());
  try {
    const reply = await guestLogin();
    if (reply.code === ECode.OK && reply.data?.token) {
      log.info('使用游客token初始化');
      await connectSocial(reply.data.token);
      setSession({ status: 'ready' });
      return;
    }
  } catch (error) {
    log.info('catch error:', error);
  }
  // Mounted screens have no connection and would never get one: the start screen retries.
  store.dispatch(setInitialized(false));
  setSession({ status: 'failed' });
}

/** Starts the guest login and, when it succeeds, connects the social service with the guest's token. */
export function doGuestLogin(): Promise<void> {
  return inTurn(connectAsGuest);
}

async function storeLogin(login: LoginReply): Promise<void> {
  const { userinfo } = login;
  const userId = userinfo.appuid ? String(userinfo.appuid) : '';
  report({ type: 'Identification' });
  store.dispatch(setInitialized(false));
  accountBridge.bindRqPush?.(userId);
  accountBridge.faultWardenInit?.({
    uid: userId,
    branch: isTest ? 'test' : 'prod',
    nativeVersion: hotUpdate.packageVersion,
    patchVersion: hotUpdate.currentVersion,
  });
  dropRoleLoads();
  // It also holds what was loaded as a guest. The player's claims under way stay known, or they could be sent twice.
  queryClient.removeQueries({ predicate: ({ meta }) => !meta?.isForEverybody });
  // What is still being asked for may be refused to the old token, and the new screens would wait for that reply.
  void queryClient.cancelQueries();
  if (latestUserId && latestUserId !== userId) {
    forgetAccountData(false);
    store.dispatch(dropAccountDrafts());
    forgetActivityToken();
    if (areScreensOfAccount) leavePersonalRoute();
  }
  latestUserId = userId;
  // Requests read the login from storage, so a login that can't be stored has failed.
  setActiveAccount(userId);
  await writeStorage(STORAGE_KEY_TOKEN, login.token);
  await writeStorage(STORAGE_KEY_APP_UID, userId);
  setActingAsGuest(false);
  areScreensOfAccount = true;
  store.dispatch(updateToken(login.token));
  store.dispatch(updateIpInfo(login.ipinfo));
  if (getAppUid(store.getState()) !== userinfo.appuid)
    store.dispatch(updateAvatars({ avatars: [] }));
  // A refusal from here on is one of the new token.
  isLoginInDoubt = false;
  await connectSocial(login.tavkit_social_token);
  store.dispatch(setUserInfo(userinfo));
  void loadUserAvatars();
  stopTokenRefresh();
  refreshTimer = setInterval(() => void refreshAllToken(), REFRESH_MS);
}

function tellBridge(loginJson: string): void {
  let ids: { sdkUid?: string; aid?: string } = {};
  try {
    ids = JSON.parse(atob(loginJson)) as typeof ids;
  } catch {
    // The bridge still gets the text as it came.
  }
  accountBridge.setPropStrOnLoginSuccess(ids.sdkUid ?? '', ids.aid ?? '', loginJson);
}

/** The login was not refused: the account SDK keeps it, and the start screen or the next press retries. */
function waitForServer(): void {
  const { initialized } = store.getState().runtime;
  if (initialized) showToast('登录失败');
  setSession({ status: initialized ? 'ready' : 'failed' });
}

async function failLogin(error: unknown): Promise<void> {
  log.info('login failed', error);
  if (isUnreachable(error)) return waitForServer();
  showToast('登录失败');
  accountBridge.logout();
  if (getUserInfo(store.getState()) || areScreensOfAccount) closeAccountScreens();
  await connectAsGuest();
}

/** Logs in at the app server with the account bridge's ticket; a failure ends in a guest login. */
export async function loginWithTicket(ticket: string): Promise<void> {
  clearTimeout(bridgeTimer);
  // Several refused commands ask for a login at once; the bridge then answers each with the same ticket.
  if (ticket === latestTicket) return;
  latestTicket = ticket;
  await inTurn(async () => {
    // A later login is waiting already.
    if (ticket !== latestTicket) return;
    setSession({ status: 'starting', isLoggingIn: true });
    try {
      const reply = await authUserLogin(ticket);
      if (!reply.data?.userinfo || !reply.data.token) throw new Error(reply.message ?? 'no login');
      await storeLogin(reply.data);
      if (reply.data.tavkit_login_json) tellBridge(reply.data.tavkit_login_json);
      setSession({ status: 'ready' });
    } catch (error) {
      await failLogin(error);
    }
    setSession({ isLoggingIn: false });
    if (ticket === latestTicket) latestTicket = '';
  });
}

async function removeStoredLogin(): Promise<void> {
  try {
    await removeStorageItem(STORAGE_KEY_TOKEN);
    await removeStorageItem(STORAGE_KEY_APP_UID);
  } catch (error) {
    log.error('logout', error);
  }
}

const hasLogin = async () =>
  !!getUserInfo(store.getState()) || !!(await getStorageStringItem(STORAGE_KEY_TOKEN));

export function logout(): Promise<void> {
  return inTurn(async () => {
    isLoginInDoubt = false;
    accountBridge.logout();
    // A ban on a guest would hit the next guest login too, in an endless loop.
    if (!(await hasLogin())) return;
    await removeStoredLogin();
    closeAccountScreens();
    store.dispatch(updateToken(''));
    dropRoleLoads();
    store.dispatch(clearUserInfo());
    void doGuestLogin();
  });
}

const activeToken = () => readActiveLogin(STORAGE_KEY_TOKEN).catch(() => '');

/** Renews the app-server token, unless the login has changed while the reply was in flight. */
export async function refreshAllToken(): Promise<void> {
  const sent = await activeToken();
  if (!sent) return;
  try {
    const token = (await checkAndUpdateUserToken()).data?.token;
    if (!token || token === sent) return;
    await inTurn(async () => {
      if ((await activeToken()) !== sent) return;
      await writeStorage(STORAGE_KEY_TOKEN, token);
      store.dispatch(updateToken(token));
    });
  } catch (error) {
    log.info('refresh token failed', error);
  }
}

export function stopTokenRefresh(): void {
  clearInterval(refreshTimer);
}

/** The first login of a run, and each retry: the returning player's account, or a guest. */
export async function startSession(): Promise<void> {
  await ensureClientSerial();
  if (!(await getStorageStringItem(STORAGE_KEY_TOKEN))) return doGuestLogin();
  setSession({ status: 'starting' });
  isLoginInDoubt = true;
  clearTimeout(bridgeTimer);
  bridgeTimer = setTimeout(() => void doGuestLogin(), BRIDGE_WAIT_MS);
  accountBridge.login();
}

/** A server refused the stored login; the account bridge is about to be asked for a new one. */
export function doubtLogin(): void {
  if (isLoginInDoubt) return;
  isLoginInDoubt = true;
  // The account SDK replies with its saved login without prompting. If that is refused too, this would loop forever.
  if (Math.abs(Date.now() - refusedAt) < REFUSED_AGAIN_MS) accountBridge.logout();
  refusedAt = Date.now();
}

/** The social service refused its token: a guest takes over, unless a login that was under way brings a new one. */
export function replaceRefusedLogin(): Promise<void> {
  doubtLogin();
  return inTurn(async () => {
    if (isLoginInDoubt) await connectAsGuest();
  });
}

/** The player has closed the login page: without a login that is still valid, the app continues as a guest. */
export async function leaveLogin(): Promise<void> {
  if (isLoginInDoubt && (await hasLogin())) await logout();
  else if (getSession().status !== 'ready') await doGuestLogin();
}
