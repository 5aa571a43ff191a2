import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { cleanup, configure, render, renderHook } from '@testing-library/react-native';
import { createContext, use, type ComponentType, type ReactElement, type ReactNode } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';

import { OverlayHost } from '@/components/overlay/OverlayHost';
import { Toaster } from '@/components/overlay/Toaster';
import { queryClient } from '@/core/queries';
import type { GameRole, UserProfile } from '@/core/records/account';
import { ROUTE_NAMES, type RouteName } from '@/core/routes';
import { dismissToasts } from '@/core/toast';
import { dropInterruptedTexts } from '@/data/account/interruptedTexts';
import { setUserInfo, updateAvatars } from '@/store/slices/user';
import { createAppStore, rootReducer, store } from '@/store/store';

jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () =>
  require('@/testing/fixedLayout').fixedLayout(60),
);

// A screen's modules are transformed when it first renders, and CI machines are busy.
configure({ asyncUtilTimeout: 10_000 });

// Collection timers would outlive the test.
const defaults = queryClient.getDefaultOptions();
queryClient.setDefaultOptions({
  queries: { ...defaults.queries, gcTime: Infinity },
  mutations: { ...defaults.mutations, gcTime: Infinity },
});

afterEach(async () => {
  cleanup();
  dropInterruptedTexts();
  dismissToasts();
  queryClient.clear();
  const initial = createAppStore().getState();
  store.replaceReducer(() => initial);
  store.replaceReducer(rootReducer);
  await AsyncStorage.clear();
});

interface Options {
  /** The route that the component is rendered as. It is stacked on the home screen. */
  route?: RouteName;
  params?: object;
  /** The player who is logged in; a guest without it. */
  user?: UserProfile;
  roles?: GameRole[];
  /** Other screens that the test goes to. The rest render nothing. */
  screens?: Partial<Record<RouteName, ComponentType>>;
}

const Stack = createNativeStackNavigator();
const SubjectContext = createContext<ReactNode>(null);
const Subject = () => use(SubjectContext);
const Blank = () => null;

function setUp({ route = 'hotTopicScreen', params, user, roles, screens }: Options) {
  if (user) store.dispatch(setUserInfo(user));
  if (roles) store.dispatch(updateAvatars({ avatars: roles }));
  const navigation = createNavigationContainerRef<ParamListBase>();
  const initialState = { routes: [{ name: 'drawerScreen' }, { name: route, params }] };

  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <SubjectContext value={children}>
          <NavigationContainer ref={navigation} initialState={initialState}>
            <GestureHandlerRootView>
              <OverlayHost>
                <Stack.Navigator screenOptions={{ headerShown: false }}>
                  {ROUTE_NAMES.map((name) => (
                    <Stack.Screen
                      key={name}
                      name={name}
                      component={name === route ? Subject : (screens?.[name] ?? Blank)}
                    />
                  ))}
                </Stack.Navigator>
              </OverlayHost>
              <Toaster />
            </GestureHandlerRootView>
          </NavigationContainer>
        </SubjectContext>
      </QueryClientProvider>
    </Provider>
  );
  return { navigation, wrapper };
}

/**
 * Renders a screen or component with the app's real store, query cache, navigation, overlays and toasts. All of them,
 * and the storage, are reset after each test. `navigation.getCurrentRoute()` shows where a press led.
 */
export function renderApp(ui: ReactElement, options: Options = {}) {
  const { navigation, wrapper } = setUp(options);
  return { ...render(ui, { wrapper }), navigation };
}

/** The same for a hook. */
export function renderAppHook<Result>(hook: () => Result, options: Options = {}) {
  const { navigation, wrapper } = setUp(options);
  return { ...renderHook(hook, { wrapper }), navigation };
}
