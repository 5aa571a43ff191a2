import {
  Children,
  createContext,
  use,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { ScrollView, View, type ViewStyle } from 'react-native';

import type { PagerProps } from './pager.types';

/** One swipe moves one page, however fast it is. */
const pageStyle = { height: '100%', scrollSnapAlign: 'start', scrollSnapStop: 'always' };

const InPagerContext = createContext(false);

export function Pager({ ref, position, initialPage = 0, children, style }: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  // A swipe beyond the last page goes to the pager around, but never on to the browser's history.
  const overscrollBehaviorX = use(InPagerContext) ? 'auto' : 'contain';
  const [width, setWidth] = useState(0);
  const nearest = useRef(initialPage);
  /** The page that a slide is on its way to, until it arrives or the player takes over. */
  const destination = useRef<number>(null);
  const isHidden = useRef(false);
  useImperativeHandle(ref, () => ({
    setPage: (page) => {
      destination.current = page === nearest.current ? null : page;
      // `settle` follows when the pager shows again, and would throw a slide off its course.
      scroller.current?.scrollTo({ x: page * width, animated: !isHidden.current });
    },
  }));

  const settle = useEffectEvent(() => {
    const page = destination.current ?? nearest.current;
    scroller.current?.scrollTo({ x: page * width, animated: false });
  });
  // Puts the page in its place at the start, and when the window takes another width.
  useLayoutEffect(() => settle(), [width]);

  // The browser may abandon a slide when its screen is covered, and doesn't snap when it shows again.
  useEffect(() => {
    const element = scroller.current?.getScrollableNode() as HTMLElement | undefined;
    if (!element) return;
    const observer = new IntersectionObserver((entries) => {
      for (const { isIntersecting } of entries) {
        if (isIntersecting && isHidden.current) settle();
        isHidden.current = !isIntersecting;
      }
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [width]);

  return (
    <View
      style={[{ flex: 1, overflow: 'hidden' }, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <ScrollView
          ref={scroller}
          horizontal
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={1}
          onScroll={({ nativeEvent }) => {
            const at = nativeEvent.contentOffset.x / width;
            nearest.current = Math.round(at);
            if (nearest.current === destination.current) destination.current = null;
            position.set(at);
          }}
          onTouchMove={() => (destination.current = null)}
          contentContainerStyle={{ height: '100%' }}
          style={{ flex: 1, scrollSnapType: 'x mandatory', overscrollBehaviorX } as ViewStyle}
        >
          {Children.map(children, (page) => (
            <View style={[pageStyle as ViewStyle, { width }]}>
              <InPagerContext value>{page}</InPagerContext>
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}
