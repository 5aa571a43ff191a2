import { createDrawerNavigator } from '@react-navigation/drawer';

import { ErrorBoundary } from '@/components/ErrorBoundary';
import { ws } from '@/core/scale';
import { DrawerContent } from '@/navigation/drawer/DrawerContent';
import { MainScreen } from '@/navigation/MainScreen';

const Drawer = createDrawerNavigator();

/** The side drawer around the main screen with the bottom tabs. */
export function DrawerScreen() {
  return (
    <ErrorBoundary>
      <Drawer.Navigator
        id="LeftDrawerNavigator"
        initialRouteName="Main"
        backBehavior="initialRoute"
        drawerContent={() => <DrawerContent />}
        screenOptions={{
          headerShown: false,
          swipeEnabled: false,
          drawerType: 'front',
          drawerStyle: { width: ws(300) },
        }}
      >
        <Drawer.Screen name="Main" component={MainScreen} />
      </Drawer.Navigator>
    </ErrorBoundary>
  );
}
