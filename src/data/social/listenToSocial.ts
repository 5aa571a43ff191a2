import { AppState } from 'react-native';

import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { log } from '@/core/log';
import { showToast } from '@/core/toast';
import { getMailUnreadNumV4, getUnreadNotifyCount } from '@/data/notify/unread';
import { ensureSocial, leaveRefusedLogin } from '@/data/social/connection';
import { accountBridge } from '@/platform/accountBridge';
import { ReconnectState, SocialErrorCode } from '@/social/sdk/codes';
import type { SocialServerError } from '@/social/sdk/errors';
import { zelkorSDK } from '@/social/zelkorSDK';

const logFailure = (error: unknown) => log.info('catch error:', error);

interface SocialLoginErrors {
  /** The service no longer accepts the login: continue as a guest until the player has logged in again. */
  onLoginRefused: () => void;
}

/** Listens to the service's errors, reconnects and pushes; the returned function unsubscribes. */
export function listenToSocial({ onLoginRefused }: SocialLoginErrors): () => void {
  log.info('===========socialzelkor添加全局监听=========');

  function onServerError(error: SocialServerError): void {
    log.error('zelkorSDK SERVER_ERROR', error);
    if (error.code === SocialErrorCode.UNAUTHORIZED) {
      log.error('社区登录失败：40003 游客无权访问');
    } else if (error.code === SocialErrorCode.TOKEN_ERROR) {
      log.error('社区token 验证失败：40011 ');
      showToast('登录过期，请重新登录');
    } else {
      return;
    }
    // At once, so that the other commands in flight don't ask for a login each.
    leaveRefusedLogin();
    onLoginRefused();
    accountBridge.login();
  }

  // A phone closes the sockets of a suspended app.
  const appState = AppState.addEventListener('change', (state) => {
    if (state !== 'active') return;
    void ensureSocial();
    EventBus.emit(BUS_EVENT_BACK);
  });
  const subscriptions = [
    () => appState.remove(),
    zelkorSDK.on('server_error', onServerError),
    zelkorSDK.on('reconnect', (state: ReconnectState) => {
      if (state === ReconnectState.FAIL) log.error('SocialZelkorNetClientEvent.RECONNECT fail');
      else if (state === ReconnectState.START)
        log.info('SocialZelkorNetClientEvent.RECONNECT start');
      else {
        log.info('SocialZelkorNetClientEvent.RECONNECT success');
        EventBus.emit(BUS_EVENT_BACK);
      }
    }),
    zelkorSDK.rqSocial.on('get_notify_state_response', (payload: unknown) => {
      log.info('get_notify_state_response: ', payload);
      getUnreadNotifyCount().catch(logFailure);
    }),
    zelkorSDK.inGameChat.on('mail_received_V4', (mail: { title?: string }) => {
      log.info('mail received v4:', mail, mail?.title);
      getMailUnreadNumV4().catch(logFailure);
    }),
  ];
  return () => subscriptions.forEach((unsubscribe) => unsubscribe());
}
