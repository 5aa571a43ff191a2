/*
 * Draws a paged row of banners with a dot for each, and turns it on a timer while the screen has
 * focus. Scroll events are the single source of the current place: they write the shared position,
 * which the dots read for their light and the timer reads for its next page. With more than one
 * banner the row carries a copy at either end, so page numbers in the row run one ahead of banner
 * indexes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import type { Banner } from '@/core/records/config';
import { ws } from '@/core/scale';
import { useLinkParse } from '@/hooks/useLinkParse';

/**
 * Serves both as the timer's period and as the quiet time required after a touch.
 */
const TURN_MS = 3000;

interface BannerCarouselProps {
  data?: Banner[];
  height?: number;
  /** Told after the banner's link was handed on. */
  onItemPress?: (banner: Banner) => void;
}

/** The banners on top of a home screen. They turn by themselves while their screen is in front. */
export function BannerCarousel({ data, ...props }: BannerCarouselProps) {
  // Past this point there is at least one banner, which the row and the dots rely on.
  if (!data?.length) return null;
  // A changed list starts anew from its first banner.
  return <Pages key={data.map(({ picUrl }) => picUrl).join()} data={data} {...props} />;
}

function Pages({ data, height = ws(165), onItemPress }: BannerCarouselProps & { data: Banner[] }) {
  const { width } = useWindowDimensions();
  const linkParse = useLinkParse();
  const isStill = useReducedMotion();
  const scroller = useRef<ScrollView>(null);
  // Counted in banners, not in row pages: 0 is the first banner, and a looping row passes through
  // -1 and `count` on its end copies.
  const position = useSharedValue(0);
  // A ref, since noting a touch must neither redraw the row nor restart the timer.
  const touchedAt = useRef(0);

  const count = data.length;
  const loops = count > 1;
  // A copy of the last banner before the first and of the first after the last: there the row jumps to its other end.
  const pages = loops ? [data[count - 1], ...data, data[0]] : data;
  // `page` counts the leading copy, so in a looping row banner 0 is page 1.
  const goTo = useCallback(
    (page: number, animated = false) => scroller.current?.scrollTo({ x: page * width, animated }),
    [width],
  );

  // With three banners 400 wide, the row holds five pages. Reaching x = 1600 is page 4, the copy
  // of the first, and jumps to page 1; x = 0 jumps to page 3. The jump is not animated and lands
  // on the same picture, so it goes unnoticed.
  const onScroll = (x: number) => {
    const page = x / width;
    position.set(loops ? page - 1 : page);
    if (loops && page >= count + 1) goTo(1);
    else if (loops && page <= 0) goTo(count);
  };

  useFocusEffect(
    useCallback(() => {
      if (!loops || isStill) return;
      const timer = setInterval(() => {
        // A recent touch skips this tick only, so the next turn can come almost six seconds after
        // the finger last moved.
        if (Date.now() - touchedAt.current > TURN_MS) {
          // One step for the leading copy and one for the next banner: from position 2 of three
          // this goes to page 4, and `onScroll` then wraps the row.
          goTo(Math.round(position.get()) + 2, true);
        }
      }, TURN_MS);
      return () => clearInterval(timer);
    }, [loops, isStill, position, goTo]),
  );

  return (
    <View style={{ height }}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentOffset={{ x: loops ? width : 0, y: 0 }}
        onLayout={() => loops && goTo(Math.round(position.get()) + 1)}
        onTouchMove={() => {
          touchedAt.current = Date.now();
        }}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.x)}
      >
        {pages.map((banner, index) => (
          <Pressable
            key={`${banner.picUrl}-${index}`}
            accessibilityRole="link"
            onPress={() => {
              // Not awaited, so `onItemPress` does not wait for the link to finish opening.
              void linkParse(banner.url);
              onItemPress?.(banner);
            }}
            style={styles.page}
          >
            <DFastImage
              source={{ uri: banner.picUrl }}
              resizeMode="cover"
              style={{ width, height }}
            />
          </Pressable>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {data.map(({ picUrl }, index) => (
          <Dot key={`${picUrl}-${index}`} index={index} count={count} position={position} />
        ))}
      </View>
    </View>
  );
}

interface DotProps {
  index: number;
  count: number;
  position: SharedValue<number>;
}

function Dot({ index, count, position }: DotProps) {
  const lit = useAnimatedStyle(() => {
    // The distance is taken the shorter way round. With four banners at position 3.5, the last dot
    // and the first are each 0.5 away and half lit.
    const way = Math.abs(position.get() - index);
    return { opacity: Math.max(0, 1 - Math.min(way, count - way)) };
  });
  return (
    <View style={[styles.dot, index > 0 && styles.nextDot]}>
      <Animated.View style={[styles.fill, lit]} />
    </View>
  );
}

/**
 * `pointerEvents: 'none'` lets a press on the dots reach the banner beneath.
 */
const styles = StyleSheet.create({
  page: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: styleConfig.background.$defaultColor,
  },
  dots: {
    position: 'absolute',
    bottom: ws(10),
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  dot: {
    width: ws(4),
    height: ws(4),
    overflow: 'hidden',
    backgroundColor: '#9A8E79',
    transform: [{ rotate: '45deg' }],
  },
  nextDot: { marginLeft: ws(8) },
  fill: {
    flex: 1,
    borderWidth: ws(1),
    borderColor: 'rgba(251, 241, 161, 1)',
    backgroundColor: 'rgba(251, 241, 161, 0.6)',
  },
});
