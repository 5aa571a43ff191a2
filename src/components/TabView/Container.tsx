import {
  Children,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
  type ReactElement,
  type ReactNode,
  type Ref,
} from 'react';
import {
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useDerivedValue, useSharedValue, type SharedValue } from 'react-native-reanimated';

import { ListFailed } from '@/components/list/ListFailed';
import { ErrorBoundary } from '@/components/status/ErrorBoundary';
import { Pager } from '@/platform/pager';

import { CollapsingTop } from './CollapsingTop';
import { MaterialTabBar } from './MaterialTabBar';
import { PageScroller } from './PageScroller';
import type { TabProps } from './Tab';
import {
  FocusedTabContext,
  TabPageContext,
  TabsContext,
  type PageScroller as ScrollerHandle,
  type TabsContextValue,
} from './tabsContext';
import { usePages } from './usePages';

/** What the container passes to the tab bar and the header of a screen. */
export interface TabBarProps {
  tabNames: string[];
  index: SharedValue<number>;
  indexDecimal: SharedValue<number>;
  onTabPress: (name: string) => void;
  tabProps: Map<string, Omit<TabProps, 'children'>>;
}

export interface TabsHandle {
  jumpToTab: (name: string) => void;
}

interface TabsContainerProps {
  ref?: Ref<TabsHandle>;
  /** The pages: `Tab` elements. */
  children: ReactNode;
  renderHeader?: (props: TabBarProps) => ReactNode;
  renderTabBar?: (props: TabBarProps) => ReactNode;
  /** Known heights save a second render after layout. */
  headerHeight?: number;
  tabBarHeight?: number;
  /** What stays of the header when it is collapsed. */
  minHeaderHeight?: number;
  /** Mounts a page when it is shown first. */
  lazy?: boolean;
  initialTabName?: string;
  onIndexChange?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

type TabElement = ReactElement<TabProps>;

function useHeight(initial = 0) {
  const [height, setHeight] = useState(initial);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return [height, onLayout] as const;
}

/** Stable while only the container re-renders, so the bar doesn't re-render. */
function useTabElements(children: ReactNode) {
  return useMemo(() => {
    const tabs = Children.toArray(children) as TabElement[];
    const names = tabs.map(({ props }) => props.name);
    const tabProps = new Map(tabs.map(({ props: { name, label } }) => [name, { name, label }]));
    return { tabs, names, tabProps };
  }, [children]);
}

function Page({ name, index, children }: { name: string; index: number; children: ReactNode }) {
  return (
    <TabPageContext value={{ name, index }}>
      <ErrorBoundary
        // The screen renders its pages anew for another role or person.
        resetKey={children}
        fallback={(retry) => (
          <PageScroller>
            <ListFailed onRetry={retry} />
          </PageScroller>
        )}
      >
        {children}
      </ErrorBoundary>
    </TabPageContext>
  );
}

const renderPlainBar = (props: TabBarProps) => <MaterialTabBar {...props} />;

/** Pages side by side under one header, which collapses while any of them scrolls. */
export function Container({
  ref,
  children,
  renderHeader,
  renderTabBar = renderPlainBar,
  headerHeight: knownHeaderHeight,
  tabBarHeight: knownTabBarHeight = 48,
  minHeaderHeight = 0,
  lazy,
  initialTabName,
  onIndexChange,
  containerStyle,
}: TabsContainerProps) {
  const { tabs, names, tabProps } = useTabElements(children);
  const [initialPage] = useState(() => Math.max(0, names.indexOf(initialTabName ?? '')));
  const { pager, position, index, focused, shown, slideTo } = usePages(
    names,
    initialPage,
    onIndexChange,
  );
  const [containerHeight, onContainerLayout] = useHeight();
  const [headerHeight, onHeaderLayout] = useHeight(renderHeader ? knownHeaderHeight : 0);
  const [tabBarHeight, onTabBarLayout] = useHeight(knownTabBarHeight);
  const collapseDistance = Math.max(0, headerHeight - minHeaderHeight);

  const scrollY = useSharedValue(0);
  const dragged = useSharedValue(0);
  const collapsed = useDerivedValue(
    () => Math.min(Math.max(scrollY.get(), 0), collapseDistance),
    [collapseDistance],
  );

  const scrollers = useRef(new Map<string, ScrollerHandle>());
  const setScroller = (name: string, scroller: ScrollerHandle | undefined) => {
    if (scroller) scrollers.current.set(name, scroller);
    else scrollers.current.delete(name);
  };

  const jumpToTab = (name: string) => {
    const page = names.indexOf(name);
    if (page === focused) scrollers.current.get(name)?.scrollToStart();
    else if (page >= 0) slideTo(page);
  };
  useImperativeHandle(ref, () => ({ jumpToTab }));

  const context: TabsContextValue = {
    index,
    indexDecimal: position,
    scrollY,
    collapsed,
    dragged,
    collapseDistance,
    headerHeight,
    tabBarHeight,
    containerHeight,
    setScroller,
  };
  const bar: TabBarProps = {
    tabNames: names,
    index,
    indexDecimal: position,
    onTabPress: jumpToTab,
    tabProps,
  };

  return (
    <TabsContext value={context}>
      <FocusedTabContext value={names[focused]}>
        <View style={[styles.container, containerStyle]} onLayout={onContainerLayout}>
          {containerHeight > 0 && (
            <Pager ref={pager} position={position} initialPage={initialPage}>
              {tabs.map((tab, place) => (
                <Page key={tab.props.name} name={tab.props.name} index={place}>
                  {(!lazy || shown.has(tab.props.name)) && tab}
                </Page>
              ))}
            </Pager>
          )}
          <CollapsingTop
            bar={bar}
            renderHeader={renderHeader}
            renderTabBar={renderTabBar}
            onHeaderLayout={onHeaderLayout}
            onTabBarLayout={onTabBarLayout}
          />
        </View>
      </FocusedTabContext>
    </TabsContext>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
});
