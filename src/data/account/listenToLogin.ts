import { BUS_EVENT_LOGIN_REFUSED, BUS_EVENT_LOGOUT, EventBus } from '@/core/eventBus';
import {
  doubtLogin,
  leaveLogin,
  loginWithTicket,
  logout,
  replaceRefusedLogin,
} from '@/data/account/session';
import { listenToSocial } from '@/data/social/listenToSocial';
import { accountBridge } from '@/platform/accountBridge';
import { EVENT_NAME_LOGIN } from '@/platform/accountBridge.types';

/** Follows the account SDK and the servers' refusals for as long as the app runs. */
export function listenToLogin(): void {
  listenToSocial({ onLoginRefused: () => void replaceRefusedLogin() });
  accountBridge.on(EVENT_NAME_LOGIN, (event) => {
    if (event?.sauth_json) void loginWithTicket(event.sauth_json);
  });
  accountBridge.onLoginClosed(() => void leaveLogin());
  EventBus.on(BUS_EVENT_LOGOUT, () => void logout());
  EventBus.on(BUS_EVENT_LOGIN_REFUSED, doubtLogin);
}
