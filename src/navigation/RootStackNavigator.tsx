import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { markFirstContent } from '@/core/firstContent';
import { showJuniorRefusal } from '@/core/juniorRefusal';
import { ROUTE_NAMES, ROUTES, type RouteRecord } from '@/core/routes';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { AccountGuard } from '@/navigation/AccountGuard';
import { withJuniorRules } from '@/navigation/juniorRules';
import { openWaitingLink } from '@/navigation/linking';
import { RouteWatcher } from '@/navigation/RouteWatcher';
import { ROOT_SCREENS } from '@/navigation/screens';
import { startAt, withAppRules, type StackRouter } from '@/navigation/stackRouter';
import { StartPicture } from '@/navigation/StartPicture';
import { isAndroid, isIos } from '@/platform/platformName';
import { hideStartScreen } from '@/platform/startScreen';
import { useAppSelector } from '@/store/hooks';
import { getInitialized, getIntentState, getJuniorProtectEnabled } from '@/store/slices/runtime';
import { store } from '@/store/store';

const Stack = createNativeStackNavigator<ParamListBase>();
const background = styleConfig.background.$defaultColor;
const HIDE_START_SCREEN_AFTER_MS = 50;

const juniorMode = {
  isOn: () => getJuniorProtectEnabled(store.getState()),
  onRefused: showJuniorRefusal,
};

function optionsOf({ options = {} }: RouteRecord): NativeStackNavigationOptions {
  const { title, animation, backGesture, fullBleed } = options;
  return {
    ...(title && { title }),
    ...(animation && { animation }),
    ...(backGesture === 'android' && { gestureEnabled: !isIos }),
    ...(backGesture === 'edge' && { fullScreenGestureEnabled: false }),
    ...(fullBleed && { contentStyle: { backgroundColor: background } }),
  };
}

/** Holds every screen of the app, and shows the start picture while a login is under way. */
export function RootStackNavigator() {
  const initialized = useAppSelector(getInitialized);
  const [areRequestsSent, setAreRequestsSent] = useState(false);

  useEffect(() => {
    if (!initialized) return;
    const timers = [
      // The screens render a tick later, while the requests for the first lists are already on their way.
      setTimeout(() => setAreRequestsSent(true)),
      setTimeout(() => hideStartScreen(), HIDE_START_SCREEN_AFTER_MS),
    ];
    return () => {
      timers.forEach(clearTimeout);
      setAreRequestsSent(false);
    };
  }, [initialized]);

  return initialized && areRequestsSent ? <Screens /> : <StartPicture />;
}

function Screens() {
  const footerBarHeight = useFooterBarHeight();
  // The stack remounts after each login and logout, at the route that was open.
  const [intent] = useState(() => getIntentState(store.getState()));
  useEffect(() => openWaitingLink(), []);
  return (
    <Stack.Navigator
      id="RootStackNavigator"
      initialRouteName={intent?.name ?? 'splashScreen'}
      UNSTABLE_router={
        ((original: StackRouter) =>
          withJuniorRules(
            { ...original, ...withAppRules(original), ...startAt(intent, original) },
            juniorMode,
          )) as NativeStackNavigatorProps['UNSTABLE_router']
      }
      layout={({ state, children }) => <RouteWatcher state={state}>{children}</RouteWatcher>}
      screenLayout={({ route, children }) => (
        <ErrorBoundary>
          <AccountGuard route={route}>{children}</AccountGuard>
        </ErrorBoundary>
      )}
      // The home's content is the first rows of its list; any other screen counts as soon as it opens.
      screenListeners={({ route }) =>
        route.name === 'drawerScreen' ? {} : { focus: markFirstContent }
      }
      screenOptions={{
        headerShown: false,
        animation: 'slide_from_right',
        gestureEnabled: true,
        navigationBarColor: background,
        contentStyle: {
          backgroundColor: background,
          paddingBottom: isAndroid ? footerBarHeight : 0,
        },
      }}
    >
      {ROUTE_NAMES.map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={ROOT_SCREENS[name]}
          options={optionsOf(ROUTES[name])}
        />
      ))}
    </Stack.Navigator>
  );
}
