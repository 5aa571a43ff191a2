import { CommonActions, StackRouter } from '@react-navigation/native';

import { startAt, withAppRules } from './stackRouter';

const routeNames = ['drawerScreen', 'newsDetailScreen', 'bindAvatarScreen', 'selectServer'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };
const original = StackRouter({});
const router = { ...original, ...withAppRules(original as never) } as typeof original;

function walk(...steps: [string, object?][]) {
  let state = router.getInitialState(options);
  for (const [name, params] of steps) {
    const next = router.getStateForAction(state, CommonActions.navigate(name, params), options);
    state = router.getRehydratedState(next!, options);
  }
  return state.routes.map(({ name, params }) => [name, params]);
}

const home = ['drawerScreen', undefined];

it('puts a post opened from a post on top of it, and the same post only once', () => {
  const posts = walk(
    ['newsDetailScreen', { id: '1' }],
    ['newsDetailScreen', { id: '2' }],
    ['newsDetailScreen', { id: '2' }],
  );
  expect(posts).toEqual([
    home,
    ['newsDetailScreen', { id: '1' }],
    ['newsDetailScreen', { id: '2' }],
  ]);
});

it('goes back to the home and to the binding form in place of opening a second one', () => {
  const tab = { screen: 'Main', params: { screen: 'bdScreen' } };
  expect(walk(['newsDetailScreen', { id: '1' }], ['drawerScreen', tab])).toEqual([
    ['drawerScreen', tab],
  ]);
  expect(walk(['bindAvatarScreen'], ['selectServer'], ['bindAvatarScreen', { h: 3 }])).toEqual([
    home,
    ['bindAvatarScreen', { h: 3 }],
  ]);
});

it('begins at the route that was open, whose parameters no other visit inherits', () => {
  const intent = { name: 'newsDetailScreen', params: { id: '1', comment: '5' } };
  const atPost = StackRouter({ initialRouteName: 'newsDetailScreen' });
  const begin = startAt(intent, atPost as never).getInitialState!;
  expect(begin(options).routes).toEqual([expect.objectContaining(intent)]);
  expect(startAt(null, original as never).getInitialState!(options).routes).toHaveLength(1);
});
