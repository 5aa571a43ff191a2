import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense } from 'react';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { ScreenLoading } from '@/components/ScreenLoading';
import { useToolShowRed } from '@/data/welfare/useToolShowRed';
import { bottomTabRoutes } from '@/navigation/tabBar/bottomTabRoutes';
import { TabStackBar } from '@/navigation/tabBar/TabStackBar';

const Tab = createBottomTabNavigator();

export function MainBottomTabNavigator() {
  useToolShowRed();
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false }}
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
