import { useEffect } from 'react';

import { BUS_EVENT_LOGIN_REFUSED, BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import {
  doubtLogin,
  leaveLogin,
  loginWithTicket,
  logout,
  replaceRefusedLogin,
  startSession,
  stopTokenRefresh,
} from '@/data/account/session';
import { listenToSocial } from '@/data/social/listenToSocial';
import { accountBridge } from '@/platform/accountBridge';
import { EVENT_NAME_LOGIN } from '@/platform/accountBridge.types';

/** Owns the login state of the app. Mounted once; `stage` is -1 until the review probe has settled. */
export function useLogin(stage: number): void {
  useEffect(() => {
    const subscriptions = [
      listenToSocial({ onLoginRefused: () => void replaceRefusedLogin() }),
      accountBridge.on(EVENT_NAME_LOGIN, (event) => {
        if (event?.sauth_json) void loginWithTicket(event.sauth_json);
      }),
      accountBridge.onLoginClosed(() => void leaveLogin()),
      stopTokenRefresh,
    ];
    EventBus.on(BUS_EVENT_LOGOUT, () => void logout());
    EventBus.on(BUS_EVENT_LOGIN_REFUSED, doubtLogin);
    return () => {
      subscriptions.forEach((end) => end());
      EventBus.removeAllListeners(BUS_EVENT_LOGOUT);
      EventBus.removeAllListeners(BUS_EVENT_LOGIN_REFUSED);
    };
  }, []);

  useEffect(() => {
    if (stage !== -1) void startSession();
  }, [stage]);
}
