import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useState, type ReactNode } from 'react';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { firstContent, markFirstContent } from '@/core/firstContent';
import { loadMissingRoles } from '@/data/account/roles';
import { useToolShowRed } from '@/data/welfare/useToolShowRed';
import { bottomTabRoutes } from '@/navigation/MainTabStackNavigator/bottomTabRoutes';
import { TabStackBar } from '@/navigation/MainTabStackNavigator/TabStackBar';
import { preloadFromHome } from '@/navigation/preload';

const Tab = createBottomTabNavigator();

/** A login from a post remounts all screens; going back then leads to the tab that the post was opened from. */
let lastTab: string | undefined;

function TabWatcher({ tab, children }: { tab: string; children: ReactNode }) {
  useEffect(() => {
    lastTab = tab;
    loadMissingRoles();
  }, [tab]);
  return children;
}

/** Delays preloading, so that the first tab loads alone. */
const PRELOAD_AFTER_MS = 1000;
/** A tab may have no list, or fail to load it. */
const WAIT_FOR_ROWS_MS = 3000;

function usePreload(): void {
  useEffect(() => {
    const timers = [setTimeout(markFirstContent, WAIT_FOR_ROWS_MS)];
    // In a development build the bundler would have to bundle them first.
    if (!__DEV__)
      timers.push(setTimeout(() => void firstContent.then(preloadFromHome), PRELOAD_AFTER_MS));
    return () => timers.forEach(clearTimeout);
  }, []);
}

export function MainBottomTabNavigator() {
  useToolShowRed();
  usePreload();
  const [initialTab] = useState(() => lastTab);
  return (
    <Tab.Navigator
      initialRouteName={initialTab}
      layout={({ state, children }) => (
        <TabWatcher tab={state.routes[state.index].name}>{children}</TabWatcher>
      )}
      backBehavior="none"
      screenOptions={{
        headerShown: false,
        sceneStyle: { backgroundColor: styleConfig.background.$defaultColor },
      }}
      screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
      tabBar={(props) => <TabStackBar {...props} />}
    >
      {bottomTabRoutes.map(({ name, component, options }) => (
        <Tab.Screen key={name} name={name} component={component} options={options} />
      ))}
    </Tab.Navigator>
  );
}
