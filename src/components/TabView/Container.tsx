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
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { styleConfig } from '@/components/theme/styleConfig';
import { Pager } from '@/platform/pager';
import type { PagerHandle } from '@/platform/pager.types';
import { MaterialTabBar } from './MaterialTabBar';
import type { TabProps } from './Tab';
import {
  TabPageContext,
  TabsContext,
  type PageScroller,
  type TabsContextValue,
} from './tabsContext';
import { useHeaderDrag } from './useHeaderDrag';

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
  const tabProps = new Map(tabs.map(({ props: { children: _, ...props } }) => [props.name, props]));

  const [focused, setFocused] = useState(() => Math.max(0, names.indexOf(initialTabName ?? '')));
  const [shown, setShown] = useState(() => new Set([names[focused]]));
  const [containerHeight, onContainerLayout] = useHeight();
  const [headerHeight, onHeaderLayout] = useHeight(renderHeader ? knownHeaderHeight : 0);
  const [tabBarHeight, onTabBarLayout] = useHeight(knownTabBarHeight);
  const collapseDistance = Math.max(0, headerHeight - minHeaderHeight);

  const index = useSharedValue(focused);
  const indexDecimal = useSharedValue(focused);
  const scrollY = useSharedValue(0);
  const collapsed = useDerivedValue(
    () => Math.min(Math.max(scrollY.get(), 0), collapseDistance),
    [collapseDistance],
  );
  const { dragged, gesture } = useHeaderDrag(scrollY);
  const collapsing = useAnimatedStyle(() => ({
    transform: [{ translateY: -collapsed.get() }],
  }));

  const pager = useRef<PagerHandle>(null);
  /** The page that a press slides to; the pages on the way don't get the focus. */
  const target = useRef<number>(null);
  const scrollers = useRef(new Map<string, PageScroller>());
  const setScroller = (name: string, scroller: PageScroller | undefined) => {
    if (scroller) scrollers.current.set(name, scroller);
    else scrollers.current.delete(name);
  };

  const show = (page: number) => setShown((before) => new Set(before).add(names[page]));
  const focus = (page: number) => {
    if (target.current !== null && target.current !== page) return;
    target.current = null;
    show(page);
    setFocused(page);
    onIndexChange?.(page);
  };
  useAnimatedReaction(
    () => Math.round(indexDecimal.get()),
    (page, before) => {
      if (before === null || page === before) return;
      index.set(page);
      scheduleOnRN(focus, page);
    },
  );

  const jumpToTab = (name: string) => {
    const page = names.indexOf(name);
    if (page < 0) return;
    if (page === focused) {
      scrollers.current.get(name)?.scrollToStart();
      return;
    }
    target.current = page;
    show(page);
    pager.current?.setPage(page);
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
            ref={pager}
            position={indexDecimal}
            initialPage={focused}
            scrollEnabled={scrollEnabled}
          >
            {tabs.map((tab, place) => (
              <TabPageContext key={tab.props.name} value={{ name: tab.props.name, index: place }}>
                {(!lazy || shown.has(tab.props.name)) && tab}
              </TabPageContext>
            ))}
          </Pager>
        )}
        <GestureDetector gesture={gesture} touchAction="pan-x">
          <Animated.View style={[styles.top, headerContainerStyle, collapsing]}>
            <View onLayout={onHeaderLayout} style={styles.header}>
              {renderHeader?.(barProps)}
            </View>
            <View onLayout={onTabBarLayout}>{renderTabBar(barProps)}</View>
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
