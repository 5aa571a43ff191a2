import { useEffect } from 'react';

import { loadSeasonTheme } from '@/data/config/seasonTheme';
import { checkNativeUpdate, offerNativeUpdate } from '@/data/support/nativeUpdate';
import { MainBottomTabNavigator } from '@/navigation/MainTabStackNavigator/MainBottomTabNavigator';
import { useNotificationClicks } from '@/navigation/useNotificationClicks';

/** What the player sees after the start: the five main tabs. */
export function MainScreen() {
  useNotificationClicks();
  useEffect(() => {
    void loadSeasonTheme();
    void checkNativeUpdate().then((manifest) => manifest && offerNativeUpdate(manifest));
  }, []);
  return <MainBottomTabNavigator />;
}
