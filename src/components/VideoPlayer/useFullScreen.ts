import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { BackHandler, StatusBar } from 'react-native';

import { isIos } from '@/platform/platformName';

/** Whether a video fills the screen; the back key ends it. */
export function useFullScreen(initial: boolean, onChange?: (isFullScreen: boolean) => void) {
  const [isFullScreen, setFullScreen] = useState(initial);
  // A link may open another screen over it, which needs the key and the status bar.
  const coversScreen = useIsFocused() && isFullScreen;

  const turn = (next: boolean) => {
    setFullScreen(next);
    onChange?.(next);
  };
  const turnBack = useEffectEvent(() => turn(false));
  useEffect(() => {
    if (!coversScreen) return;
    if (isIos) StatusBar.setHidden(true);
    const back = BackHandler.addEventListener('hardwareBackPress', () => {
      turnBack();
      return true;
    });
    return () => {
      back.remove();
      if (isIos) StatusBar.setHidden(false);
    };
  }, [coversScreen]);

  return { isFullScreen, turn };
}
