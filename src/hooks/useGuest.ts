import { doGuestLogin } from '@/data/account/session';
import { accountBridge } from '@/platform/accountBridge';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

/** The guest test, and the way to the login for what needs an account. */
export function useGuest() {
  const isGuest = !useAppSelector(getAppUid);
  return {
    isGuest,
    doGuestLogin,
    loginPressIntercept: (action?: () => void) => {
      if (isGuest) accountBridge.login();
      else action?.();
    },
  };
}
