import { View } from 'react-native';

import type { TouchReach } from './touch.types';

/** A press shows as soon as the finger rests on it. */
export const pressAtOnce = { delayPressIn: 0 };

/** For a card: it doesn't show a press while the finger only scrolls. A tap shows for as long as on a phone. */
export const pressAtRest = { delayPressIn: 150, delayPressOut: 130 };

/** A browser has no `hitSlop`, so an invisible child extends beyond the element's edges. */
export function TouchArea({ reach }: { reach?: TouchReach }) {
  if (!reach) return null;
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof reach === 'object' ? reach : { top: reach, right: reach, bottom: reach, left: reach };
  return (
    <View
      style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }}
    />
  );
}

/** In a browser `pointerEvents: 'none'` doesn't hold for the content of a "box-none" view further down. */
export const inert = { inert: true };
