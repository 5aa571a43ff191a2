import { getStateFromPath } from '@react-navigation/native';

import { linkingConfiguration } from './linking';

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
