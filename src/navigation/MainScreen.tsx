import { useEffect } from 'react';

import { loadSeasonTheme } from '@/data/config/seasonTheme';
import { useAppNativeUpdate } from '@/hooks/useAppNativeUpdate';
import { MainBottomTabNavigator } from '@/navigation/MainTabStackNavigator/MainBottomTabNavigator';
import { useNotificationClicks } from '@/navigation/useNotificationClicks';

/** What the player sees after the start: the five main tabs. */
export function MainScreen() {
  const { checkNativeUpdate, doUpdate } = useAppNativeUpdate();
  useNotificationClicks();
  useEffect(() => {
    void loadSeasonTheme();
    void checkNativeUpdate().then((manifest) => manifest && doUpdate(manifest));
    // Once for each start of the main screen.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, []);
  return <MainBottomTabNavigator />;
}
