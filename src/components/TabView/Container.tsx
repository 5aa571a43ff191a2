import {
  Children,
  useImperativeHandle,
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
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { styleConfig } from '@/components/theme/styleConfig';
import { Pager } from '@/platform/pager';
import { MaterialTabBar } from './MaterialTabBar';
import type { TabProps } from './Tab';
import { RenderedBar } from './RenderedBar';
import {
  TabPageContext,
  TabsContext,
  type PageScroller,
  type TabsContextValue,
} from './tabsContext';
import { useHeaderDrag } from './useHeaderDrag';
import { usePages } from './usePages';

/** What the container hands to the tab bar and the header of a screen. */
export interface TabBarProps {
  tabNames: string[];
  index: SharedValue<number>;
  indexDecimal: SharedValue<number>;
  onTabPress: (name: string) => void;
  tabProps: Map<string, Omit<TabProps, 'children'>>;
}

export interface TabsHandle {
  jumpToTab: (name: string) => void;
  getFocusedTab: () => string;
  getCurrentIndex: () => number;
}

export interface TabsContainerProps {
  ref?: Ref<TabsHandle>;
  /** The pages: `Tab` elements. */
  children: ReactNode;
  renderHeader?: (props: TabBarProps) => ReactNode;
  renderTabBar?: (props: TabBarProps) => ReactNode;
  /** Known heights spare the first drawing a second one. */
  headerHeight?: number;
  tabBarHeight?: number;
  /** What stays of the header when it is collapsed. */
  minHeaderHeight?: number;
  /** Mounts a page when it is shown first. */
  lazy?: boolean;
  initialTabName?: string;
  onIndexChange?: (index: number) => void;
  containerStyle?: StyleProp<ViewStyle>;
  headerContainerStyle?: StyleProp<ViewStyle>;
  scrollEnabled?: boolean;
}

type TabElement = ReactElement<TabProps>;

function useHeight(initial = 0) {
  const [height, setHeight] = useState(initial);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return [height, onLayout] as const;
}

/** Pages side by side under one header, which collapses while any of them scrolls. */
export function Container({
  ref,
  children,
  renderHeader,
  renderTabBar = (props) => <MaterialTabBar {...props} />,
  headerHeight: knownHeaderHeight,
  tabBarHeight: knownTabBarHeight = 48,
  minHeaderHeight = 0,
  lazy,
  initialTabName,
  onIndexChange,
  containerStyle,
  headerContainerStyle,
  scrollEnabled,
}: TabsContainerProps) {
  const tabs = Children.toArray(children) as TabElement[];
  const names = tabs.map(({ props }) => props.name);
  const tabProps = new Map(tabs.map(({ props: { name, label } }) => [name, { name, label }]));

  const [initialPage] = useState(() => Math.max(0, names.indexOf(initialTabName ?? '')));
  const pages = usePages(names, initialPage, onIndexChange);
  const { focused, index, position: indexDecimal } = pages;
  const [containerHeight, onContainerLayout] = useHeight();
  const [headerHeight, onHeaderLayout] = useHeight(renderHeader ? knownHeaderHeight : 0);
  const [tabBarHeight, onTabBarLayout] = useHeight(knownTabBarHeight);
  const collapseDistance = Math.max(0, headerHeight - minHeaderHeight);

  const scrollY = useSharedValue(0);
  const collapsed = useDerivedValue(
    () => Math.min(Math.max(scrollY.get(), 0), collapseDistance),
    [collapseDistance],
  );
  const { dragged, gesture, wheelProps } = useHeaderDrag(scrollY);
  const collapsing = useAnimatedStyle(() => ({
    transform: [{ translateY: -collapsed.get() }],
  }));

  const scrollers = useRef(new Map<string, PageScroller>());
  const setScroller = (name: string, scroller: PageScroller | undefined) => {
    if (scroller) scrollers.current.set(name, scroller);
    else scrollers.current.delete(name);
  };

  const jumpToTab = (name: string) => {
    const page = names.indexOf(name);
    if (page === focused) scrollers.current.get(name)?.scrollToStart();
    else if (page >= 0) pages.slideTo(page);
  };
  useImperativeHandle(ref, () => ({
    jumpToTab,
    getFocusedTab: () => names[focused],
    getCurrentIndex: () => focused,
  }));

  const context: TabsContextValue = {
    index,
    indexDecimal,
    scrollY,
    collapsed,
    dragged,
    collapseDistance,
    headerHeight,
    tabBarHeight,
    minHeaderHeight,
    containerHeight,
    names,
    focusedName: names[focused],
    setScroller,
  };
  const barProps: TabBarProps = {
    tabNames: names,
    index,
    indexDecimal,
    onTabPress: jumpToTab,
    tabProps,
  };

  return (
    <TabsContext value={context}>
      <View style={[styles.container, containerStyle]} onLayout={onContainerLayout}>
        {containerHeight > 0 && (
          <Pager
            ref={pages.pager}
            position={indexDecimal}
            initialPage={initialPage}
            scrollEnabled={scrollEnabled}
          >
            {tabs.map((tab, place) => (
              <TabPageContext key={tab.props.name} value={{ name: tab.props.name, index: place }}>
                {(!lazy || pages.shown.has(tab.props.name)) && tab}
              </TabPageContext>
            ))}
          </Pager>
        )}
        <GestureDetector gesture={gesture} touchAction="pan-x">
          <Animated.View {...wheelProps} style={[styles.top, headerContainerStyle, collapsing]}>
            <View onLayout={onHeaderLayout} style={styles.header}>
              <RenderedBar render={renderHeader} bar={barProps} />
            </View>
            <View onLayout={onTabBarLayout}>
              <RenderedBar render={renderTabBar} bar={barProps} />
            </View>
          </Animated.View>
        </GestureDetector>
      </View>
    </TabsContext>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, overflow: 'hidden' },
  top: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: styleConfig.background.$defaultColor,
  },
  // Above the tab bar, so that what hangs down from the header isn't cut.
  header: { zIndex: 1 },
});
