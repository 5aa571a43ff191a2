import { log } from '@/core/log';
import { showToast } from '@/core/toast';
import { createTurns, within } from '@/data/account/turns';
import { refreshSystemMail, refreshUnreadCounts } from '@/data/notify/unread';
import { accountBridge } from '@/platform/accountBridge';
import { ReconnectState } from '@/social/sdk/codes';
import type { SocialServerError } from '@/social/sdk/errors';
import { zelkorSDK } from '@/social/zelkorSDK';
import { setInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

/** The start picture must not wait for a socket that neither opens nor fails. */
const CONNECT_WAIT_MS = 6000;
const KNOCK_AGAIN_MS = 5000;
const GUEST_FORBIDDEN = 40003;
const TOKEN_REFUSED = 40011;
/** SdkResult of a connect that opened its socket. */
const SUCCESS = 0;

const inTurn = createTurns();
let latestToken = '';
let knockTimer: ReturnType<typeof setTimeout> | undefined;

const logFailure = (error: unknown) => log.info('catch error:', error);

/**
 * Connects the social service with a token, after taking down the connection of the one before. Connects run one after
 * another, and one that a later one has overtaken is skipped, so that the last login's connection is the one that stays.
 */
export function connectSocial(token: string): Promise<void> {
  latestToken = token;
  clearTimeout(knockTimer);
  return inTurn(async () => {
    if (token !== latestToken) return;
    if (zelkorSDK.token) {
      try {
        await within(CONNECT_WAIT_MS, zelkorSDK.disconnect());
        log.info('zelkorSDK.disconnect');
      } catch {
        log.info('//');
      }
    }
    zelkorSDK.setup(token);
    await openSocket(token);
    store.dispatch(setInitialized(true));
  });
}

/** The app starts without a service that can't be reached, and goes on knocking at its door. */
async function openSocket(token: string): Promise<void> {
  try {
    if ((await within(CONNECT_WAIT_MS, zelkorSDK.connect())) === SUCCESS) {
      log.info('zelkorSDK.connect 成功');
      return;
    }
  } catch (error) {
    log.info('zelkorSDK.connect', error);
  }
  knockTimer = setTimeout(() => {
    const isWanted = token === latestToken && zelkorSDK.token === token;
    if (isWanted && !zelkorSDK.client?.isConnected()) void openSocket(token);
  }, KNOCK_AGAIN_MS);
}

export interface SocialLoginErrors {
  /** The service no longer takes the login: go on as a guest until the player has logged in again. */
  onLoginRefused: () => void;
}

/** Listens to the service's errors, reconnects and news; the returned function ends it. */
export function listenToSocial({ onLoginRefused }: SocialLoginErrors): () => void {
  log.info('===========socialzelkor添加全局监听=========');
  const subscriptions = [
    zelkorSDK.on('server_error', (error: SocialServerError) => {
      log.error('zelkorSDK SERVER_ERROR', error);
      if (error.code !== GUEST_FORBIDDEN && error.code !== TOKEN_REFUSED) return;
      if (error.code === GUEST_FORBIDDEN) {
        log.error('社区登录失败：40003 游客无权访问');
      } else {
        log.error('社区token 验证失败：40011 ');
        showToast('登录过期，请重新登录');
      }
      // At once, so that the other commands under way don't ask for a login each.
      latestToken = '';
      zelkorSDK.disconnect().catch(() => {});
      onLoginRefused();
      accountBridge.login();
    }),
    zelkorSDK.on('reconnect', (state: ReconnectState) => {
      if (state === ReconnectState.FAIL) log.error('SocialZelkorNetClientEvent.RECONNECT fail');
      else if (state === ReconnectState.START)
        log.info('SocialZelkorNetClientEvent.RECONNECT start');
      else log.info('SocialZelkorNetClientEvent.RECONNECT success');
    }),
    zelkorSDK.rqSocial.on('get_notify_state_response', (payload: unknown) => {
      log.info('get_notify_state_response: ', payload);
      refreshUnreadCounts().catch(logFailure);
    }),
    zelkorSDK.inGameChat.on('mail_received_V4', (mail: { title?: string }) => {
      log.info('mail received v4:', mail, mail?.title);
      refreshSystemMail().catch(logFailure);
    }),
  ];
  return () => subscriptions.forEach((unsubscribe) => unsubscribe());
}
