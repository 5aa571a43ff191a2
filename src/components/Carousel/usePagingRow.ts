import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';

import { EASE_OUT } from '@/components/theme/motion';

/** A drag released without velocity turns the page after this fraction of its width. */
const TURNING_SHARE = 0.3;
/** A swipe this fast, in points a second, turns the page however short it was. */
const SWIPE_SPEED = 300;

interface PagingRowOptions {
  first: number;
  count: number;
  loop: boolean;
  /** How far a finger moves for one page. */
  width: number;
  turnMs?: number;
}

/** The position of a row of pages, and the gesture that moves it. */
export function usePagingRow({ first, count, loop, width, turnMs = 500 }: PagingRowOptions) {
  const timing = { duration: turnMs, easing: EASE_OUT };
  /** Counts on past the ends of a looping row. */
  const offset = useSharedValue(first);
  const grabbedAt = useSharedValue(first);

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
    offset.set(withTiming(target, timing));
  };
  const turn = () => offset.set(withTiming(Math.round(offset.get()) + 1, timing));
  return { offset, grab, drag, release, turn };
}

export type PagingRow = ReturnType<typeof usePagingRow>;
