import { MainBottomTabNavigator } from '@/navigation/tabBar/MainBottomTabNavigator';

/** What the player sees after the start: the five main tabs. */
export function MainScreen() {
  return <MainBottomTabNavigator />;
}
