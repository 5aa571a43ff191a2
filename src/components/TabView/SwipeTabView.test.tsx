import { screen } from '@testing-library/react-native';

import { SwipeTabView } from '@/components/TabView/SwipeTabView';
import { Text } from '@/components/Text';
import { renderApp } from '@/testing/renderApp';

const tabs = (keys: string[], index: number) => (
  <SwipeTabView
    navigationState={{ index, routes: keys.map((key) => ({ key, title: key })) }}
    onIndexChange={() => {}}
    renderTabBar={() => null}
    renderScene={({ route }) => <Text>page {route.key}</Text>}
  />
);

test.each([
  ['arrive late', [], 0, ['a', 'b'], 'a'],
  ['are replaced', ['a', 'b'], 1, ['c', 'd'], 'd'],
  ['become fewer', ['a', 'b', 'c'], 2, ['a', 'b'], 'b'],
])('the page in view is mounted when the tabs %s', (_name, before, index, after, inView) => {
  renderApp(tabs(before, index));
  screen.rerender(tabs(after, index));
  expect(screen.getByText(`page ${inView}`)).toBeTruthy();
});
