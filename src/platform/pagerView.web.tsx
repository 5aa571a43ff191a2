import { Children, useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ViewProps,
} from 'react-native';

interface PagerEvent<Data> {
  nativeEvent: Data;
}

interface PagerViewProps extends ViewProps {
  ref?: Ref<PagerViewHandle>;
  children?: ReactNode;
  initialPage?: number;
  scrollEnabled?: boolean;
  onPageScroll?: (event: PagerEvent<{ position: number; offset: number }>) => void;
  onPageSelected?: (event: PagerEvent<{ position: number }>) => void;
  onPageScrollStateChanged?: (
    event: PagerEvent<{ pageScrollState: 'idle' | 'dragging' | 'settling' }>,
  ) => void;
}

interface PagerViewHandle {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
}

const SETTLE_MS = 80;

/** The browser's pager: a row of pages that snaps, with the interface of the native one. */
export default function PagerView({
  ref,
  children,
  initialPage = 0,
  scrollEnabled = true,
  onPageScroll,
  onPageSelected,
  onPageScrollStateChanged,
  style,
  ...rest
}: PagerViewProps) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const page = useRef(initialPage);
  const settle = useRef<ReturnType<typeof setTimeout>>(undefined);

  const scrollTo = (target: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: target * width, animated });

  useImperativeHandle(ref, () => ({
    setPage: (target) => scrollTo(target, true),
    setPageWithoutAnimation: (target) => scrollTo(target, false),
  }));

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!width) return;
    const at = event.nativeEvent.contentOffset.x / width;
    const position = Math.floor(at);
    onPageScroll?.({ nativeEvent: { position, offset: at - position } });
    clearTimeout(settle.current);
    settle.current = setTimeout(() => {
      const selected = Math.round(at);
      if (selected !== page.current) {
        page.current = selected;
        onPageSelected?.({ nativeEvent: { position: selected } });
      }
      onPageScrollStateChanged?.({ nativeEvent: { pageScrollState: 'idle' } });
    }, SETTLE_MS);
  };

  return (
    <View
      {...rest}
      style={[{ flex: 1, overflow: 'hidden' }, style]}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      {width > 0 && (
        <ScrollView
          ref={scroller}
          horizontal
          pagingEnabled
          scrollEnabled={scrollEnabled}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentOffset={{ x: initialPage * width, y: 0 }}
          onScrollBeginDrag={() =>
            onPageScrollStateChanged?.({ nativeEvent: { pageScrollState: 'dragging' } })
          }
          onScroll={onScroll}
          style={{ flex: 1 }}
        >
          {Children.map(children, (child) => (
            <View style={{ width, height: '100%' }}>{child}</View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}
