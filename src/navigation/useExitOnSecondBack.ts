import { StackActions } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { showToast } from '@/core/toast';
import { navigationRef } from '@/navigation/navigationRef';

const ARMED_MS = 20000;

const HOMES = ['splashScreen', 'drawerScreen', 'juniorProtectHomeScreen'];

/** After a link or a login another screen can be the only one. */
function isHome(): boolean {
  const state = navigationRef.getRootState();
  return !state || HOMES.includes(state.routes[state.index].name);
}

/**
 * Android's back key where there is nothing to go back to: it leads home, as the back arrow does. At home a first press
 * asks for a second one, which leaves the app.
 */
export function useExitOnSecondBack(): void {
  useEffect(() => {
    let armed = false;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (navigationRef.isReady() && navigationRef.canGoBack()) return false;
      if (!isHome()) {
        navigationRef.dispatch(StackActions.replace('drawerScreen'));
        return true;
      }
      if (armed) {
        BackHandler.exitApp();
        return true;
      }
      armed = true;
      showToast('再按一次退出应用');
      setTimeout(() => (armed = false), ARMED_MS);
      return true;
    });
    return () => subscription.remove();
  }, []);
}
