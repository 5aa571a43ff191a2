import { reloadAppAsync } from 'expo';
import * as ScreenOrientation from 'expo-screen-orientation';
import { useEffect } from 'react';
import { Dimensions } from 'react-native';

import { log } from '@/core/log';
import { isAndroid } from '@/platform/platformName';

const atStart = Dimensions.get('screen');

/** Locks portrait orientation, and restarts the app when the screen size changes (unfolding, split screen). */
export function useScreenFrame(): void {
  useEffect(() => {
    void ScreenOrientation.lockAsync(ScreenOrientation.OrientationLock.PORTRAIT_UP);
    if (!isAndroid) return;
    const subscription = Dimensions.addEventListener('change', ({ screen }) => {
      const sides = [screen.width, screen.height].sort().join();
      if (sides === [atStart.width, atStart.height].sort().join()) log.info('屏幕横竖屏切换');
      else void reloadAppAsync();
    });
    return () => subscription.remove();
  }, []);
}
