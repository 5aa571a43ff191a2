import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect, useState, type ReactNode } from 'react';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { firstContent, markFirstContent } from '@/core/firstContent';
import { useToolShowRed } from '@/data/welfare/useToolShowRed';
import { bottomTabRoutes } from '@/navigation/MainTabStackNavigator/bottomTabRoutes';
import { TabStackBar } from '@/navigation/MainTabStackNavigator/TabStackBar';
import { preloadFromHome } from '@/navigation/preload';

const Tab = createBottomTabNavigator();

/** A login from a post builds all screens anew; the way back then leads to the tab that the post was opened from. */
let lastTab: string | undefined;

function TabWatcher({ tab, children }: { tab: string; children: ReactNode }) {
  useEffect(() => {
    lastTab = tab;
  }, [tab]);
  return children;
}

/** The first tab has the start for itself. */
const PRELOAD_AFTER_MS = 1000;
/** A tab may have no list, or fail to load it. */
const WAIT_FOR_ROWS_MS = 3000;

function usePreload(): void {
  useEffect(() => {
    const timers = [setTimeout(markFirstContent, WAIT_FOR_ROWS_MS)];
    // The bundler of a development build would have to put the files together first.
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
