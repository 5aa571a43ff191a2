import type { ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
  type NativeStackNavigatorProps,
} from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';

import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { styleConfig } from '@/components/theme/styleConfig';
import { showJuniorRefusal } from '@/core/juniorRefusal';
import { ROUTE_NAMES, ROUTES, type RouteRecord } from '@/core/routes';
import { getStorageStringItem } from '@/core/storage';
import { STORAGE_KEY_JUNIOR_PROTECT_PASSWORD } from '@/core/storageKeys';
import { prefetchArticleHome } from '@/data/articles/prefetchArticleHome';
import { useCommonConfig } from '@/data/config/useCommonConfig';
import { prefetchLatestPosts } from '@/data/timeline/queries';
import { useFooterBarHeight } from '@/hooks/useFooterBarHeight';
import { useLogin } from '@/hooks/useLogin';
import { withJuniorRules } from '@/navigation/juniorRules';
import { openWaitingLink } from '@/navigation/linking';
import { preloadHome } from '@/navigation/preload';
import { RouteWatcher } from '@/navigation/RouteWatcher';
import { ROOT_SCREENS } from '@/navigation/screens';
import { startAt, withAppRules, type StackRouter } from '@/navigation/stackRouter';
import { StartPicture } from '@/navigation/StartPicture';
import { useReviewStage } from '@/navigation/useReviewStage';
import { isAndroid, isIos } from '@/platform/platformName';
import { hideStartScreen } from '@/platform/startScreen';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  getInitialized,
  getIntentState,
  getJuniorProtectEnabled,
  setJuniorProtectEnabled,
} from '@/store/slices/runtime';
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

/** Holds every screen of the app, and what must run before the first of them. */
export function RootStackNavigator() {
  const dispatch = useAppDispatch();
  const initialized = useAppSelector(getInitialized);
  // No screen opens before it is known whether the junior mode allows it.
  const [isModeKnown, setIsModeKnown] = useState(false);
  const { getTopListDetail } = useCommonConfig();
  useLogin(useReviewStage());

  useEffect(() => preloadHome(), []);

  useEffect(() => {
    void getStorageStringItem(STORAGE_KEY_JUNIOR_PROTECT_PASSWORD).then((pin) => {
      if (pin) dispatch(setJuniorProtectEnabled(true));
      setIsModeKnown(true);
    });
  }, [dispatch]);

  useEffect(() => {
    if (!initialized) return;
    void prefetchArticleHome();
    void prefetchLatestPosts();
    void getTopListDetail();
    const timer = setTimeout(() => hideStartScreen(), HIDE_START_SCREEN_AFTER_MS);
    return () => clearTimeout(timer);
    // Once for each login, whatever becomes of the configuration.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [initialized]);

  return initialized && isModeKnown ? <Screens /> : <StartPicture />;
}

function Screens() {
  const footerBarHeight = useFooterBarHeight();
  // The stack is built anew after each login and logout, at the route that was open.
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
      screenLayout={({ children }) => <ErrorBoundary>{children}</ErrorBoundary>}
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
