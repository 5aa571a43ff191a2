import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const TURN = { duration: 500, easing: Easing.bezier(0.2, 0.8, 0.2, 1) };
/** A row let go at rest turns once it was moved by this share of a page. */
const TURNING_SHARE = 0.3;
/** A swipe this fast, in points a second, turns the page however short it was. */
const SWIPE_SPEED = 300;

interface CarouselPage {
  /** How far this page stands from the middle: 0 in front, 1 one page to the right. */
  way: SharedValue<number>;
  /** For a page with gestures of its own that pushes the row on: in points, then the speed at release. */
  grab: () => void;
  drag: (distance: number) => void;
  release: (speed: number) => void;
}

const PageContext = createContext<CarouselPage | null>(null);

export function useCarouselPage(): CarouselPage {
  const page = use(PageContext);
  if (!page) throw new Error('useCarouselPage stands outside a carousel');
  return page;
}

export interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyOf: (item: Item, index: number) => string;
  width: number;
  height: number;
  defaultIndex?: number;
  loop?: boolean;
  /** Turns to the next page by itself, every so many milliseconds. */
  turnsEvery?: number;
  /** How far a finger moves to the side before the row follows it. */
  threshold?: number;
  /** Receives the place in the row as a fraction: 1.5 is halfway between the second page and the third. */
  position?: SharedValue<number>;
  /** Called with the page in front whenever it changes. */
  onChange?: (index: number) => void;
}

/** A row of pages, one in front. Only that one and its neighbours are drawn. */
export function Carousel<Item>({
  data,
  renderItem,
  keyOf,
  width,
  height,
  defaultIndex = 0,
  loop: mayLoop = false,
  turnsEvery,
  threshold = 10,
  position,
  onChange,
}: CarouselProps<Item>) {
  const count = data.length;
  const loop = mayLoop && count > 1;
  const first = Math.min(Math.max(defaultIndex, 0), Math.max(count - 1, 0));
  const [current, setCurrent] = useState(first);
  const [isHeld, setHeld] = useState(false);
  const isStill = useReducedMotion();
  /** Counts on past the ends of a looping row. */
  const offset = useSharedValue(first);
  const grabbedAt = useSharedValue(first);
  const lastX = useSharedValue(0);

  const show = (index: number) => {
    setCurrent(index);
    onChange?.(index);
  };
  useAnimatedReaction(
    () => offset.get() - (loop ? count * Math.floor(offset.get() / count) : 0),
    (place, previous) => {
      position?.set(place);
      const index = Math.round(place) % count;
      if (previous === null || index !== Math.round(previous) % count) scheduleOnRN(show, index);
    },
  );

  // The last page may be taken away while it is in front.
  useLayoutEffect(() => {
    if (!loop && offset.get() > count - 1) offset.set(Math.max(count - 1, 0));
  }, [loop, count, offset]);

  useEffect(() => {
    if (!turnsEvery || !loop || isHeld || isStill) return;
    const timer = setInterval(
      () => offset.set(withTiming(Math.round(offset.get()) + 1, TURN)),
      turnsEvery,
    );
    return () => clearInterval(timer);
  }, [turnsEvery, loop, isHeld, isStill, offset]);

  const grab = () => {
    'worklet';
    cancelAnimation(offset);
    grabbedAt.set(Math.round(offset.get()));
  };
  const drag = (distance: number) => {
    'worklet';
    const next = offset.get() - distance / width;
    const isPastEnd = !loop && (next < 0 || next > count - 1);
    offset.set(isPastEnd ? offset.get() - distance / width / 3 : next);
  };
  const release = (speed: number) => {
    'worklet';
    const at = offset.get();
    const way = at - grabbedAt.get();
    let target = grabbedAt.get() + (Math.abs(way) > TURNING_SHARE ? Math.sign(way) : 0);
    if (Math.abs(speed) > SWIPE_SPEED) target = speed < 0 ? Math.ceil(at) : Math.floor(at);
    target = Math.min(Math.max(target, grabbedAt.get() - 1), grabbedAt.get() + 1);
    if (!loop) target = Math.min(Math.max(target, 0), count - 1);
    offset.set(withTiming(target, TURN));
  };

  const swipe = Gesture.Pan()
    .enabled(count > 1)
    .maxPointers(1)
    .activeOffsetX([-threshold, threshold])
    .failOffsetY([-threshold, threshold])
    .onStart(({ translationX }) => {
      grab();
      lastX.set(translationX);
      scheduleOnRN(setHeld, true);
    })
    .onUpdate(({ translationX }) => {
      drag(translationX - lastX.get());
      lastX.set(translationX);
    })
    .onEnd(({ velocityX }) => release(velocityX))
    .onFinalize(() => scheduleOnRN(setHeld, false));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.row, { width, height }]}>
        {data.map((item, index) => {
          const way = Math.abs(index - current);
          if (Math.min(way, loop ? count - way : way) > 1) return null;
          return (
            <Page
              key={keyOf(item, index)}
              index={index}
              count={loop ? count : 0}
              width={width}
              offset={offset}
              row={{ grab, drag, release }}
            >
              {renderItem(item, index)}
            </Page>
          );
        })}
      </View>
    </GestureDetector>
  );
}

interface PageProps {
  index: number;
  /** Length of a looping row. */
  count: number;
  width: number;
  offset: SharedValue<number>;
  row: Omit<CarouselPage, 'way'>;
  children: ReactNode;
}

function Page({ index, count, width, offset, row, children }: PageProps) {
  const way = useDerivedValue(() => {
    const straight = index - offset.get();
    return count ? straight - count * Math.round(straight / count) : straight;
  });
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: way.get() * width }] }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, place]}>
      <PageContext value={{ ...row, way }}>{children}</PageContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
});
