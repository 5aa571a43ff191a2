import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { JuniorProtectHeaderBar } from '@/components/header/JuniorProtectHeaderBar';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { useToolShowRed } from '@/data/welfare/useToolShowRed';
import { JUNIOR_TABS } from '@/navigation/juniorRules';
import { bottomTabRoutes } from '@/navigation/MainTabStackNavigator/bottomTabRoutes';
import { TabStackBar } from '@/navigation/MainTabStackNavigator/TabStackBar';
import { useNotificationClicks } from '@/navigation/useNotificationClicks';
import { FirstScreen } from '@/screens/junior/FirstScreen';

const Tab = createBottomTabNavigator();

const juniorTabRoutes = bottomTabRoutes
  .filter(({ name }) => JUNIOR_TABS.includes(name))
  .map((tab) => (tab.name === 'articleScreen' ? { ...tab, component: FirstScreen } : tab));

/** The home while the junior mode is on: articles and welfare, without the drawer. */
export function JuniorProtectHomeScreen() {
  useToolShowRed();
  useNotificationClicks();
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{
        header: () => <JuniorProtectHeaderBar />,
        sceneStyle: { backgroundColor: styleConfig.background.$defaultColor },
      }}
      screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
      tabBar={(props) => <TabStackBar {...props} />}
    >
      {juniorTabRoutes.map(({ name, component, options }) => (
        <Tab.Screen key={name} name={name} component={component} options={options} />
      ))}
    </Tab.Navigator>
  );
}
