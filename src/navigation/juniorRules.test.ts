import { CommonActions, StackActions, StackRouter as stackRouter } from '@react-navigation/native';

import { ROUTE_NAMES } from '@/core/routes';

import { withJuniorRules } from './juniorRules';
import { withAppRules, type StackRouter } from './stackRouter';

const HOME = 'juniorProtectHomeScreen';
const ARTICLE = 'articleDetailScreen';
const options = { routeNames: ROUTE_NAMES, routeParamList: {}, routeGetIdList: {} };
const original = stackRouter({ initialRouteName: 'newsDetailScreen' }) as StackRouter;
const router = withJuniorRules(
  { ...original, ...withAppRules(original) },
  { isOn: () => true, onRefused: () => {} },
);

const routesOf = (...names: string[]) => ({ routes: names.map((name) => ({ name })) });
const stackOf = (...names: string[]) => router.getRehydratedState(routesOf(...names), options);
const tab = (screen: string) => ({ screen: 'Main', params: { screen } });
const { navigate, reset } = CommonActions;

it.each([
  ['an article opens', [HOME], navigate(ARTICLE), [HOME, ARTICLE]],
  ['a post does not', [HOME, ARTICLE], StackActions.push('newsDetailScreen'), [HOME, ARTICLE]],
  ['nor any web page', [HOME], navigate('webviewScreen'), [HOME]],
  ['nor the screen that sets a new PIN', [HOME], navigate('passwordScreen'), [HOME]],
  ['the way home ends here', [HOME, ARTICLE], navigate('drawerScreen', tab('bdScreen')), [HOME]],
  ['so does a lone back arrow', [ARTICLE], StackActions.replace('drawerScreen'), [HOME]],
  ['and a reset', [HOME], reset(routesOf('drawerScreen', 'settingScreen')), [HOME]],
])('%s', (_, before, action, after) => {
  const next = router.getStateForAction(stackOf(...before), action, options);
  expect(next?.routes.map(({ name }) => name)).toEqual(after);
});

it('keeps the tab that a link asks for, if the junior home has it', () => {
  const action = navigate('drawerScreen', tab('toolScreen'));
  expect(router.getStateForAction(stackOf(HOME), action, options)?.routes).toMatchObject([
    { name: HOME, params: { screen: 'toolScreen' } },
  ]);
});

it('begins at the junior home in place of a linked or remembered screen', () => {
  const atHome = { index: 0, routes: [{ name: HOME }] };
  expect(stackOf('newsDetailScreen')).toMatchObject(atHome);
  expect(router.getInitialState(options)).toMatchObject(atHome);
});
