import { useIsFocused } from '@react-navigation/native';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';

import { PagingCarousel } from '@/components/Carousel/PagingCarousel';
import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import type { Banner } from '@/core/records/config';
import { ws } from '@/core/scale';
import { useLinkParse } from '@/hooks/useLinkParse';

const TURNS_EVERY = 3000;

interface CarouselProps {
  data?: Banner[];
  height?: number;
  /** Called after the banner's link is opened. */
  onItemPress?: (banner: Banner) => void;
}

/** The banners on top of a home screen. They autoplay while their screen is focused. */
export function Carousel({ data, height = ws(165), onItemPress }: CarouselProps) {
  const { width } = useWindowDimensions();
  const isFocused = useIsFocused();
  const linkParse = useLinkParse();
  const position = useSharedValue(0);
  if (!data?.length) return null;

  return (
    <View style={{ height }}>
      <PagingCarousel
        // A changed list restarts at its first banner.
        key={data.map(({ picUrl }) => picUrl).join()}
        data={data}
        keyOf={({ picUrl }, index) => `${picUrl}-${index}`}
        width={width}
        height={height}
        loop
        turnsEvery={isFocused ? TURNS_EVERY : undefined}
        position={position}
        renderItem={(banner) => (
          <Pressable
            accessibilityRole="link"
            accessibilityLabel={`横幅 ${data.indexOf(banner) + 1}/${data.length}`}
            onPress={() => {
              void linkParse(banner.url);
              onItemPress?.(banner);
            }}
            style={[styles.banner, { height }]}
          >
            <DFastImage
              source={{ uri: banner.picUrl }}
              resizeMode="cover"
              style={{ width, height }}
            />
          </Pressable>
        )}
      />
      <View style={styles.dots}>
        {data.map(({ picUrl }, index) => (
          <Dot key={`${picUrl}-${index}`} index={index} count={data.length} position={position} />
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
    const way = Math.abs(position.get() - index);
    return { opacity: Math.max(0, 1 - Math.min(way, count - way)) };
  });
  return (
    <View style={[styles.dot, index > 0 && styles.nextDot]}>
      <Animated.View style={[styles.fill, lit]} />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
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
