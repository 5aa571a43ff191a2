import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense, useEffect } from 'react';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { ScreenLoading } from '@/components/ScreenLoading';
import { styleConfig } from '@/components/theme/styleConfig';
import { useToolShowRed } from '@/data/welfare/useToolShowRed';
import { TAB_SCREENS } from '@/navigation/screens';
import { bottomTabRoutes } from '@/navigation/tabBar/bottomTabRoutes';
import { TabStackBar } from '@/navigation/tabBar/TabStackBar';

const Tab = createBottomTabNavigator();

/** The first tab has the start for itself. */
const PRELOAD_AFTER_MS = 1000;

/** Fetches the files of the other tabs, so that a tap on one shows it at once. */
function usePreloadedTabs(): void {
  useEffect(() => {
    // The bundler of a development build would have to put them together first.
    if (__DEV__) return;
    const timer = setTimeout(async () => {
      const { newsHomeScreen, ...others } = TAB_SCREENS;
      for (const { preload } of [newsHomeScreen, ...Object.values(others)]) {
        // A tap on the tab tries again, and tells of a failure.
        await preload().catch(() => {});
      }
    }, PRELOAD_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
}

export function MainBottomTabNavigator() {
  useToolShowRed();
  usePreloadedTabs();
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{
        headerShown: false,
        sceneStyle: { backgroundColor: styleConfig.background.$defaultColor },
      }}
      screenLayout={({ children }) => (
        <ErrorBoundary>
          <Suspense fallback={<ScreenLoading />}>{children}</Suspense>
        </ErrorBoundary>
      )}
      tabBar={(props) => <TabStackBar {...props} />}
    >
      {bottomTabRoutes.map(({ name, component, options }) => (
        <Tab.Screen key={name} name={name} component={component} options={options} />
      ))}
    </Tab.Navigator>
  );
}
