import { createContext, use, useEffect, useLayoutEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useReducedMotion,
  useSharedValue,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { usePagingRow, type PagingRow } from '@/components/Carousel/usePagingRow';

/** Lets a page with its own gestures move the row. */
interface CarouselPage extends PagingRow {
  /** This page's offset from the centre: 0 is the current page, 1 one page to the right. */
  way: SharedValue<number>;
}

const PageContext = createContext<CarouselPage | null>(null);

export function useCarouselPage(): CarouselPage {
  const page = use(PageContext);
  if (!page) throw new Error('useCarouselPage is used outside a carousel');
  return page;
}

/** Pages that show beside the one in front, smaller and behind it. */
interface Parallax {
  /** Distance between the middles of two pages. */
  step: number;
  /** Of a neighbour. */
  scale: number;
}

interface PagingCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactNode;
  keyOf: (item: Item, index: number) => string;
  width: number;
  height: number;
  defaultIndex?: number;
  loop?: boolean;
  /** Autoplay interval in milliseconds. */
  turnsEvery?: number;
  /** How far a finger moves to the side before the row follows it. */
  threshold?: number;
  /** How long a page takes to turn. */
  turnMs?: number;
  parallax?: Parallax;
  /** Receives the position in the row as a fraction: 1.5 is halfway between the second page and the third. */
  position?: SharedValue<number>;
  /** Called with the current page whenever it changes. */
  onChange?: (index: number) => void;
}

/** A row of pages. Only the current one and its neighbours are rendered. */
export function PagingCarousel<Item>({
  data,
  renderItem,
  keyOf,
  width,
  height,
  defaultIndex = 0,
  loop: mayLoop = false,
  turnsEvery,
  threshold = 10,
  turnMs,
  parallax,
  position,
  onChange,
}: PagingCarouselProps<Item>) {
  const count = data.length;
  const loop = mayLoop && count > 1;
  const first = Math.min(Math.max(defaultIndex, 0), Math.max(count - 1, 0));
  const [current, setCurrent] = useState(first);
  const [isHeld, setHeld] = useState(false);
  const isStill = useReducedMotion();
  const step = parallax?.step ?? width;
  const row = usePagingRow({ first, count, loop, width: step, turnMs });
  const { offset, grab, drag, release, turn } = row;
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

  // The last page may be removed while it is the current one.
  useLayoutEffect(() => {
    if (!loop && offset.get() > count - 1) offset.set(Math.max(count - 1, 0));
  }, [loop, count, offset]);

  useEffect(() => {
    if (!turnsEvery || !loop || isHeld || isStill) return;
    const timer = setInterval(turn, turnsEvery);
    return () => clearInterval(timer);
  }, [turnsEvery, loop, isHeld, isStill, turn]);

  const swipe = Gesture.Pan()
    .enabled(count > 1)
    .maxPointers(1)
    .activeOffsetX([-threshold, threshold])
    .failOffsetY([-threshold, threshold])
    .onStart(({ translationX }) => {
      grab();
      lastX.set(translationX);
      if (turnsEvery) scheduleOnRN(setHeld, true);
    })
    .onUpdate(({ translationX }) => {
      drag(translationX - lastX.get());
      lastX.set(translationX);
    })
    .onEnd(({ velocityX }) => release(velocityX))
    .onFinalize(() => scheduleOnRN(setHeld, false));

  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[parallax ? styles.stack : styles.row, { width, height }]}>
        {data.map((item, index) => {
          const way = Math.abs(index - current);
          if (Math.min(way, loop ? count - way : way) > 1) return null;
          return (
            <Page
              key={keyOf(item, index)}
              item={item}
              index={index}
              count={loop ? count : 0}
              step={step}
              scale={parallax?.scale}
              isAside={!!parallax && index !== current}
              row={row}
              renderItem={renderItem}
            />
          );
        })}
      </View>
    </GestureDetector>
  );
}

interface PageProps<Item> extends Pick<PagingCarouselProps<Item>, 'renderItem'> {
  item: Item;
  index: number;
  /** Length of a looping row. */
  count: number;
  step: number;
  scale?: number;
  /** Visible beside the page in front, which alone takes touches and is read out. */
  isAside: boolean;
  row: PagingRow;
}

function Page<Item>({
  item,
  index,
  count,
  step,
  scale,
  isAside,
  row,
  renderItem,
}: PageProps<Item>) {
  const { offset } = row;
  const way = useDerivedValue(() => {
    const straight = index - offset.get();
    return count ? straight - count * Math.round(straight / count) : straight;
  });
  const place = useAnimatedStyle(() => {
    const translateX = way.get() * step;
    if (scale === undefined) return { transform: [{ translateX }] };
    const distance = Math.min(Math.abs(way.get()), 1);
    return {
      transform: [{ translateX }, { scale: 1 - (1 - scale) * distance }],
      zIndex: distance < 0.5 ? 1 : 0,
    };
  });
  return (
    <Animated.View
      aria-hidden={isAside}
      style={[StyleSheet.absoluteFill, isAside && styles.aside, place]}
    >
      <PageContext value={{ ...row, way }}>{renderItem(item, index)}</PageContext>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  // Not clipped: a card's ornaments may reach past its page.
  stack: { zIndex: 0 },
  aside: { pointerEvents: 'none' },
});
