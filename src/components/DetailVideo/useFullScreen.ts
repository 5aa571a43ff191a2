import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';

import { useBackKey } from '@/hooks/useBackKey';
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
  useBackKey(coversScreen, () => {
    turn(false);
    return true;
  });

  useEffect(() => {
    if (!coversScreen || !isIos) return;
    StatusBar.setHidden(true);
    return () => StatusBar.setHidden(false);
  }, [coversScreen]);

  return { isFullScreen, turn };
}
