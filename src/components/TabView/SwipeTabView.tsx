import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { ListFailed } from '@/components/list/ListFailed';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import type { TabBarProps } from '@/components/TabView/Container';
import { RenderedBar } from '@/components/TabView/RenderedBar';
import type { TabRoute } from '@/components/TabView/TabBarLine';
import { FocusedTabContext, useFocusedTab } from '@/components/TabView/tabsContext';
import { usePages } from '@/components/TabView/usePages';
import { Pager } from '@/platform/pager';

interface NavigationState<Route> {
  index: number;
  routes: Route[];
}

/** `<TabBarLine {...props} />`, or `<MaterialTabBar {...props.pager} />` for a bar that follows the finger. */
export interface SwipeTabBarProps<Route extends TabRoute> {
  navigationState: NavigationState<Route>;
  jumpTo: (key: string) => void;
  pager: TabBarProps;
}

interface SwipeTabViewProps<Route extends TabRoute> {
  navigationState: NavigationState<Route>;
  onIndexChange: (index: number) => void;
  /** Called once a page is first shown; the page then stays mounted. */
  renderScene: (scene: { route: Route }) => ReactNode;
  renderTabBar: (props: SwipeTabBarProps<Route>) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Pages side by side under a tab bar that stays where it is. */
export function SwipeTabView<Route extends TabRoute>({
  navigationState,
  onIndexChange,
  renderScene,
  renderTabBar,
  style,
}: SwipeTabViewProps<Route>) {
  const { index: wanted, routes } = navigationState;
  const keys = routes.map(({ key }) => key);
  const { pager, position, index, focused, shown, slideTo } = usePages(keys, wanted, onIndexChange);
  const jumpTo = (key: string) => slideTo(keys.indexOf(key));
  const focusedAround = useFocusedTab();

  // The caller may select a page too; one reached by swiping is already focused.
  const follow = useEffectEvent(() => {
    if (wanted !== focused) slideTo(wanted);
  });
  useEffect(() => follow(), [wanted]);

  const bar: SwipeTabBarProps<Route> = {
    navigationState,
    jumpTo,
    pager: {
      tabNames: keys,
      index,
      indexDecimal: position,
      onTabPress: jumpTo,
      tabProps: new Map(routes.map(({ key, title }) => [key, { name: key, label: title }])),
    },
  };

  return (
    <View style={[styles.view, style]}>
      <RenderedBar render={renderTabBar} bar={bar} />
      <Pager ref={pager} position={position} initialPage={wanted}>
        {routes.map((route) => (
          <View key={route.key} style={styles.page}>
            {/* Only the list of the focused page has a place that a login must keep. */}
            <FocusedTabContext value={route.key === keys[focused] ? focusedAround : ''}>
              <ErrorBoundary fallback={(retry) => <ListFailed onRetry={retry} />}>
                {shown.has(route.key) && renderScene({ route })}
              </ErrorBoundary>
            </FocusedTabContext>
          </View>
        ))}
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, overflow: 'hidden' },
  page: { flex: 1 },
});
