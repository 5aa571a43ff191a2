import { createDrawerNavigator } from '@react-navigation/drawer';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { ws } from '@/core/scale';
import { DrawerContent } from '@/navigation/drawer/DrawerContent';
import { WhenIdle } from '@/navigation/drawer/WhenIdle';
import { MainScreen } from '@/navigation/MainScreen';

const Drawer = createDrawerNavigator();
const backgroundColor = styleConfig.background.$defaultColor;

/** The side drawer around the main screen with the bottom tabs. */
export function DrawerScreen() {
  return (
    <ErrorBoundary>
      <Drawer.Navigator
        id="LeftDrawerNavigator"
        initialRouteName="Main"
        backBehavior="initialRoute"
        drawerContent={() => (
          <WhenIdle>
            <DrawerContent />
          </WhenIdle>
        )}
        screenOptions={{
          headerShown: false,
          swipeEnabled: false,
          drawerType: 'front',
          drawerStyle: { width: ws(300), borderRadius: 0, backgroundColor },
          sceneStyle: { backgroundColor },
        }}
      >
        <Drawer.Screen name="Main" component={MainScreen} />
      </Drawer.Navigator>
    </ErrorBoundary>
  );
}
