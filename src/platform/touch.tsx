import type { TouchReach } from './touch.types';

/** A press shows as soon as the finger rests on it. */
export const pressAtOnce = { unstable_pressDelay: 0 };

/** For a card: it doesn't show a press while the finger only scrolls. */
export const pressAtRest = { unstable_pressDelay: 150 };

/** A phone supports `hitSlop` natively. */
export function TouchArea(_props: { reach?: TouchReach }) {
  return null;
}

/** Props of a view whose content takes no touches. On a phone its style `pointerEvents: 'none'` is enough. */
export const inert = {};
