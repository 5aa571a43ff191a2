import { useEffect } from 'react';

import { EventBus } from '@/core/eventBus';
import { getSession } from '@/data/account/sessionState';
import { doGuestLogin, loginWithTicket, logout, startSession } from '@/data/account/session';
import { listenToSocial } from '@/data/social/connection';
import { accountBridge } from '@/platform/accountBridge';
import { EVENT_NAME_LOGIN } from '@/platform/accountBridge.types';

/** Owns the login state of the app. Mounted once; `stage` is -1 until the review probe has settled. */
export function useLogin(stage: number): void {
  useEffect(() => {
    const subscriptions = [
      listenToSocial({ onLoginRefused: () => void doGuestLogin() }),
      accountBridge.on(EVENT_NAME_LOGIN, ({ sauth_json }) => {
        if (sauth_json) void loginWithTicket(sauth_json);
      }),
      accountBridge.onLoginClosed(() => {
        if (getSession().status !== 'ready') void doGuestLogin();
      }),
    ];
    EventBus.on('logout', () => void logout());
    return () => {
      subscriptions.forEach((unsubscribe) => unsubscribe());
      EventBus.removeAllListeners('logout');
    };
  }, []);

  useEffect(() => {
    if (stage !== -1) void startSession();
  }, [stage]);
}
