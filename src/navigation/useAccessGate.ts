import { StackActions, type ParamListBase, type RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

import { log } from '@/core/log';
import { getRoute } from '@/core/routes';
import { showToast } from '@/core/toast';
import { useSession } from '@/data/account/sessionState';
import { useGuest } from '@/hooks/useGuest';
import { navigationRef } from '@/navigation/navigationRef';
import { accountBridge } from '@/platform/accountBridge';
import { useAppSelector } from '@/store/hooks';
import { getAvatarError, getUserAvatars } from '@/store/slices/user';

function goBack(): void {
  if (navigationRef.canGoBack()) navigationRef.goBack();
  else log.info('access gate: nothing to go back to');
}

/** Redirects a player from a route that requires a login or a game role. */
export function useAccessGate(route: RouteProp<ParamListBase>): void {
  const { isGuest } = useGuest();
  const { isLoggingIn, isLoadingRoles } = useSession();
  const hasRole = !!useAppSelector(getUserAvatars)?.length;
  const avatarError = useAppSelector(getAvatarError);
  const judgedKey = useRef('');
  // The profile or the roles are loading: check once they arrive.
  const isWaiting = isLoggingIn || isLoadingRoles;

  const judge = useEffectEvent(() => {
    // Once for each visit: a failed reload of the roles must not throw a player out of what they write.
    if (judgedKey.current === route.key) return;
    judgedKey.current = route.key;
    const auth = getRoute(route.name)?.auth;
    if (auth?.needLogin && isGuest) {
      accountBridge.login();
      goBack();
    } else if (auth?.needAvatar && !hasRole) {
      if (avatarError) {
        showToast('由于网络原因，角色数据获取异常，请稍后再试！');
        goBack();
      } else {
        showToast('您还没有角色，无法创建配装，请先绑定角色');
        navigationRef.dispatch(StackActions.replace('bindAvatarScreen'));
      }
    }
  });

  useEffect(() => {
    if (!isWaiting) judge();
  }, [route.key, isWaiting]);
}
