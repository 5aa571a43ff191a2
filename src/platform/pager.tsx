import { Children, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import PagerView, { type PagerViewOnPageScrollEventData } from 'react-native-pager-view';
import Animated, { useEvent } from 'react-native-reanimated';

import type { PagerProps } from './pager.types';

const AnimatedPagerView = Animated.createAnimatedComponent(PagerView);

export function Pager({ ref, position, initialPage = 0, children, style }: PagerProps) {
  const pager = useRef<PagerView>(null);
  useImperativeHandle(ref, () => ({ setPage: (page) => pager.current?.setPage(page) }));

  const onPageScroll = useEvent<{ nativeEvent: PagerViewOnPageScrollEventData }>(
    (event) => {
      'worklet';
      const at = event as unknown as PagerViewOnPageScrollEventData;
      position.set(at.position + at.offset);
    },
    ['onPageScroll'],
  );

  return (
    <AnimatedPagerView
      ref={pager}
      initialPage={initialPage}
      onPageScroll={onPageScroll as never}
      style={[{ flex: 1 }, style]}
    >
      {Children.map(children, (page) => (
        <View collapsable={false} style={{ flex: 1 }}>
          {page}
        </View>
      ))}
    </AnimatedPagerView>
  );
}
