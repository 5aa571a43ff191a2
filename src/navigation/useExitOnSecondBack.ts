import { useEffect } from 'react';
import { BackHandler } from 'react-native';

import { showToast } from '@/core/toast';
import { navigationRef } from '@/navigation/navigationRef';

const ARMED_MS = 20000;

/** A first back press at the root asks for a second one, which leaves the app. */
export function useExitOnSecondBack(): void {
  useEffect(() => {
    let armed = false;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (navigationRef.isReady() && navigationRef.canGoBack()) return false;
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
