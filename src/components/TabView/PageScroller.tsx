import {
  Children,
  cloneElement,
  useContext,
  useEffect,
  useImperativeHandle,
  type Ref,
} from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';
import Animated, {
  cancelAnimation,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useScrollOffset,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnUI } from 'react-native-worklets';

import { ScrollerContext } from '@/components/list/scrollerContext';
import { Sticky } from '@/platform/sticky';

import { TabPageContext, useCollapsibleStyle, useTabs } from './tabsContext';
import { isAtRest } from './usePages';

type Props = ScrollViewProps & { ref?: Ref<ScrollView> };

/** The vertical scroll view under every list. In a page of the collapsible tabs it moves their header. */
export function PageScroller(props: Props) {
  const page = useContext(TabPageContext);
  return page ? <BoundScroller {...props} page={page} /> : <PlainScroller {...props} />;
}

function PlainScroller({ ref, children, ...props }: Props) {
  const { scrollY, lead } = useContext(ScrollerContext);
  const scroller = useAnimatedRef<Animated.ScrollView>();
  useImperativeHandle(ref, () => scroller.current as unknown as ScrollView);
  useScrollOffset(scrollY ? scroller : null, scrollY);
  return (
    <Animated.ScrollView {...(props as object)} ref={scroller} stickyHeaderIndices={lead && [1]}>
      {lead ? [...lead, ...Children.toArray(children)] : children}
    </Animated.ScrollView>
  );
}

function BoundScroller({
  ref,
  page: { name, index },
  style,
  contentContainerStyle,
  refreshControl,
  onContentSizeChange,
  children,
  ...props
}: Props & { page: { name: string; index: number } }) {
  const { collapsed, collapseDistance, scrollY, dragged, setScroller, ...tabs } = useTabs();
  const { scrollY: listScrollY, lead } = useContext(ScrollerContext);
  const collapsible = useCollapsibleStyle();
  const scroller = useAnimatedRef<Animated.ScrollView>();
  useImperativeHandle(ref, () => scroller.current as unknown as ScrollView);

  const offset = useScrollOffset(scroller);
  /** The list is in sync with the header; until then its offset is meaningless. */
  const inPlace = useSharedValue(false);

  useAnimatedReaction(
    () => (tabs.index.get() === index && inPlace.get() ? offset.get() : null),
    (y) => {
      if (y !== null) scrollY.set(y);
    },
  );

  useAnimatedReaction(
    () => offset.get(),
    (y) => listScrollY?.set(y),
  );

  // Pages come into view with their first row under the header, however far that is collapsed.
  useAnimatedReaction(
    () => !isAtRest(tabs.indexDecimal.get()),
    (moving, before) => {
      if (!moving || before || tabs.index.get() === index) return;
      const y = collapsed.get();
      // A browser rounds offsets, so a collapsed header can be up to a point short.
      const isCollapsed = Math.min(y, offset.get()) > collapseDistance - 1;
      if (offset.get() === y || isCollapsed) return;
      scrollTo(scroller, 0, y, false);
      offset.set(y);
    },
    [index, collapseDistance],
  );

  // A finger on the header moves the list too.
  useAnimatedReaction(
    () => (tabs.index.get() === index ? dragged.get() : null),
    (y, before) => {
      if (y !== null && before !== null && y !== before) scrollTo(scroller, 0, y, false);
    },
  );

  const settle = () =>
    scheduleOnUI(() => {
      'worklet';
      if (inPlace.get()) return;
      scrollTo(scroller, 0, collapsed.get(), false);
      offset.set(collapsed.get());
      inPlace.set(true);
    });

  useEffect(() => {
    setScroller(name, {
      scrollToStart: () =>
        scheduleOnUI(() => {
          'worklet';
          if (offset.get() > collapseDistance) scrollTo(scroller, 0, collapseDistance, true);
        }),
    });
    return () => setScroller(name, undefined);
  }, [name, setScroller, scroller, offset, collapseDistance]);

  return (
    <Animated.ScrollView
      {...(props as object)}
      ref={scroller}
      bouncesZoom={false}
      automaticallyAdjustContentInsets={false}
      scrollEventThrottle={16}
      onTouchStart={(event) => {
        cancelAnimation(dragged);
        props.onTouchStart?.(event);
      }}
      style={[collapsible.style, style]}
      contentContainerStyle={[collapsible.contentContainerStyle, contentContainerStyle]}
      onContentSizeChange={(width, height) => {
        settle();
        onContentSizeChange?.(width, height);
      }}
      refreshControl={
        refreshControl &&
        cloneElement(refreshControl, {
          progressViewOffset: collapsible.progressViewOffset,
          ...refreshControl.props,
        })
      }
    >
      <TabPageContext value={null}>
        {lead?.[0]}
        {lead && (
          <Sticky top={tabs.headerHeight - collapseDistance + tabs.tabBarHeight} scrollY={offset}>
            {lead[1]}
          </Sticky>
        )}
        {children}
      </TabPageContext>
    </Animated.ScrollView>
  );
}
