import { doGuestLogin } from '@/data/account/session';
import { accountBridge } from '@/platform/accountBridge';
import { useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';

/** Whether the user is a guest, and a redirect to the login for actions that need an account. */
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
