import { getStateFromPath, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Linking } from 'react-native';

import { linkingConfiguration, openWaitingLink } from './linking';
import { navigationRef } from './navigationRef';

function resolve(path: string) {
  let state = getStateFromPath(path, linkingConfiguration.config as never);
  const names: string[] = [];
  let params: object | undefined;
  while (state) {
    const route = state.routes[state.routes.length - 1];
    names.push(route.name);
    ({ params, state } = route as { params?: object; state?: typeof state });
  }
  return [names.join('>'), params];
}

test.each([
  ['/news', 'drawerScreen>Main>newsHomeScreen', undefined],
  ['/bd/create', 'createBDScreen', {}],
  ['/bd/create/7/2', 'createBDScreen', { uid: '7', gameIndex: '2' }],
  ['/person/center', 'personCenterScreen', {}],
  ['/person/center/5', 'personCenterScreen', { appuid: '5' }],
  ['/article/detail', 'articleDetailScreen', {}],
  [
    '/webview?url=https%3A%2F%2Fa.example%2F%3Fq%3D%2525',
    'webviewScreen',
    { url: 'https://a.example/?q=%25' },
  ],
  ['/no/such/screen', '', undefined],
])('%s', (path, names, params) => {
  expect(resolve(path)).toEqual([names, params]);
});

test.each(['/person/center/%E4%', '/webview?url=%E4%', '/%E4%'])('%s breaks nothing', (path) => {
  expect(() => resolve(path)).not.toThrow();
});

test('a link that comes during a login opens when the screens are back, once', async () => {
  const Stack = createNativeStackNavigator();
  const Blank = () => null;
  function Screens() {
    useEffect(() => openWaitingLink(), []);
    return (
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="splashScreen" component={Blank} />
        <Stack.Screen name="settingScreen" component={Blank} />
      </Stack.Navigator>
    );
  }
  const app = (isUp: boolean) => (
    <NavigationContainer ref={navigationRef} linking={linkingConfiguration}>
      {isUp && <Screens />}
    </NavigationContainer>
  );
  const subscribe = jest.spyOn(Linking, 'addEventListener');
  const { rerender } = render(app(false));
  await act(async () => subscribe.mock.lastCall![1]({ url: 'vor://page/setting' }));

  rerender(app(true));
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'settingScreen' });
  act(() => navigationRef.goBack());
  act(openWaitingLink);
  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: 'splashScreen' });
});
