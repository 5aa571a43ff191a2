import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Suspense } from 'react';

import { ScreenLoading } from '@/components/ScreenLoading';
import { TAB_SCREENS } from '@/navigation/screens';

const Tab = createBottomTabNavigator();

export function MainScreen() {
  return (
    <Tab.Navigator
      backBehavior="none"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <Suspense fallback={<ScreenLoading />}>{children}</Suspense>}
    >
      <Tab.Screen name="articleScreen" component={TAB_SCREENS.articleScreen} />
      <Tab.Screen name="newsHomeScreen" component={TAB_SCREENS.newsHomeScreen} />
      <Tab.Screen name="bdScreen" component={TAB_SCREENS.bdScreen} />
      <Tab.Screen name="toolScreen" component={TAB_SCREENS.toolScreen} />
      <Tab.Screen name="scoreScreen" component={TAB_SCREENS.scoreScreen} />
    </Tab.Navigator>
  );
}
