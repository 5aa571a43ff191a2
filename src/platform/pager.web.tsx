import {
  Children,
  createContext,
  use,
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
  useImperativeHandle(ref, () => ({
    setPage: (page) => scroller.current?.scrollTo({ x: page * width, animated: true }),
  }));

  // Restores the page's position on mount and when the window's width changes.
  const page = useRef(initialPage);
  useLayoutEffect(() => {
    scroller.current?.scrollTo({ x: page.current * width, animated: false });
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
            page.current = Math.round(at);
            position.set(at);
          }}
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
