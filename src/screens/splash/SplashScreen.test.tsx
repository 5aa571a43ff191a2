import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setJuniorProtectEnabled } from '@/store/slices/runtime';
import { store } from '@/store/store';
import { SplashScreen } from './SplashScreen';

jest.mock('@/components/status/OpenScreenPicture', () => ({ OpenScreenPicture: () => null }));
jest.mock('@/data/config/useOpenScreenCfg', () => ({ useOpenScreenCfg: () => ({}) }));
jest.mock('@/hooks/useFooterBarHeight', () => ({ useFooterBarHeight: () => 0 }));
jest.mock('@/hooks/useLinkParse', () => ({ useLinkParse: jest.fn() }));
jest.mock('@/platform/startScreen', () => ({}));
jest.useFakeTimers();

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();
const Blank = () => null;
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);
const second = () => act(() => jest.advanceTimersByTime(1000));

beforeEach(() => {
  store.dispatch(setJuniorProtectEnabled(false));
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="splashScreen" component={SplashScreen} />
          <Stack.Screen name="drawerScreen" component={Blank} />
          <Stack.Screen name="juniorProtectHomeScreen" component={Blank} />
          <Stack.Screen name="newsDetailScreen" component={Blank} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

test('it counts down to the home', () => {
  for (const left of [3, 2, 1]) {
    expect(screen.getByText(`跳过(${left})`)).toBeTruthy();
    second();
  }
  expect(routes()).toEqual(['drawerScreen']);
});

test('a young player skips to a home of their own', () => {
  act(() => void store.dispatch(setJuniorProtectEnabled(true)));
  fireEvent.press(screen.getByText('跳过(3)'));
  expect(routes()).toEqual(['juniorProtectHomeScreen']);
});

test.each([
  ['newsDetailScreen', ['drawerScreen', 'newsDetailScreen']],
  ['drawerScreen', ['drawerScreen']],
])('%s, opened by a link during the countdown, stays in front', (name, stack) => {
  act(() => navigation.navigate(name));
  for (let left = 3; left > 0; left--) second();
  expect(routes()).toEqual(stack);
});
