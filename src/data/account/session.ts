import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import type { LoginReply } from '@/core/records/account';
import { report } from '@/core/report';
import { isTest } from '@/core/settings';
import { getStorageStringItem, removeStorageItem, setStorageItem } from '@/core/storage';
import { STORAGE_KEY_APP_UID, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { authUserLogin, checkAndUpdateUserToken, guestLogin } from '@/data/account/commands';
import { ensureClientSerial } from '@/core/clientSerial';
import { dropRoleLoads, loadUserAvatars } from '@/data/account/roles';
import { setSession } from '@/data/account/sessionState';
import { createTurns, within } from '@/data/account/turns';
import { connectSocial } from '@/data/social/connection';
import { accountBridge } from '@/platform/accountBridge';
import { hotUpdate } from '@/platform/hotUpdate';
import { setCurrentRoleIndex as setBdRoleIndex } from '@/store/slices/bd';
import { resetUnReadNotifyCountInfo, setSystemNotifiers } from '@/store/slices/notify';
import { setInitialized, updateIpInfo, updateToken } from '@/store/slices/runtime';
import { setCurrentRoleIndex as setScoreRoleIndex } from '@/store/slices/score';
import { clearUserInfo, setUserInfo } from '@/store/slices/user';
import { store } from '@/store/store';

const REFRESH_MS = 3600000;
/** A login that is not answered by then has failed. */
const LOGIN_WAIT_MS = 15000;

/** Logins and logouts run one after another, so that no two accounts are ever mixed. */
const inTurn = createTurns();
let refreshTimer: ReturnType<typeof setInterval> | undefined;
const runningTickets = new Set<string>();

/** What belongs to one account alone and must not be seen by the next. */
function forgetAccountData(): void {
  store.dispatch(setSystemNotifiers([]));
  queryClient.clear();
}

async function connectAsGuest(): Promise<void> {
  setSession({ status: 'starting' });
  try {
    const reply = await within(LOGIN_WAIT_MS, guestLogin());
    if (reply.code === ECode.OK && reply.data?.token) {
      log.info('使用游客token初始化');
      await connectSocial(reply.data.token);
      setSession({ status: 'ready' });
      return;
    }
  } catch (error) {
    log.info('catch error:', error);
  }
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
  forgetAccountData();
  await setStorageItem(STORAGE_KEY_TOKEN, login.token);
  await setStorageItem(STORAGE_KEY_APP_UID, userId);
  store.dispatch(updateToken(login.token));
  store.dispatch(updateIpInfo(login.ipinfo));
  await connectSocial(login.tavkit_social_token);
  store.dispatch(setUserInfo(userinfo));
  clearInterval(refreshTimer);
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

/** Logs in at the app server with the account bridge's ticket; a failure ends in a guest login. */
export function loginWithTicket(ticket: string): Promise<void> {
  // Several refused commands ask for a login at once; the bridge then answers each with the same ticket.
  if (runningTickets.has(ticket)) return Promise.resolve();
  runningTickets.add(ticket);
  return inTurn(async () => {
    setSession({ status: 'starting', settlingAccount: true });
    try {
      const reply = await within(LOGIN_WAIT_MS, authUserLogin(ticket));
      if (!reply.data?.userinfo) throw new Error(reply.message ?? 'no userinfo');
      await storeLogin(reply.data);
      if (reply.data.tavkit_login_json) tellBridge(reply.data.tavkit_login_json);
      setSession({ status: 'ready' });
      void loadUserAvatars().finally(() => setSession({ settlingAccount: false }));
    } catch (error) {
      log.info('login failed', error);
      showToast('登录失败');
      accountBridge.logout();
      store.dispatch(clearUserInfo());
      setSession({ settlingAccount: false });
      await connectAsGuest();
    } finally {
      runningTickets.delete(ticket);
    }
  });
}

export function logout(): Promise<void> {
  return inTurn(async () => {
    accountBridge.logout();
    await removeStorageItem(STORAGE_KEY_TOKEN);
    await removeStorageItem(STORAGE_KEY_APP_UID);
    dropRoleLoads();
    store.dispatch(setInitialized(false));
    store.dispatch(updateToken(''));
    store.dispatch(clearUserInfo());
    forgetAccountData();
    void doGuestLogin();
    store.dispatch(setScoreRoleIndex(0));
    store.dispatch(setBdRoleIndex(0));
    store.dispatch(resetUnReadNotifyCountInfo());
  });
}

/** Renews the app-server token, unless the login has changed while the reply was on its way. */
export async function refreshAllToken(): Promise<void> {
  const sent = await getStorageStringItem(STORAGE_KEY_TOKEN);
  if (!sent) return;
  try {
    const token = (await checkAndUpdateUserToken()).data?.token;
    if (!token || token === sent) return;
    if ((await getStorageStringItem(STORAGE_KEY_TOKEN)) !== sent) return;
    await setStorageItem(STORAGE_KEY_TOKEN, token);
    store.dispatch(updateToken(token));
  } catch (error) {
    log.info('refresh token failed', error);
  }
}

/** The first login of a run: the returning player's account, or a guest. */
export async function startSession(): Promise<void> {
  await ensureClientSerial();
  if (await getStorageStringItem(STORAGE_KEY_TOKEN)) {
    setSession({ status: 'starting' });
    accountBridge.login();
    return;
  }
  store.dispatch(clearUserInfo());
  await doGuestLogin();
}
