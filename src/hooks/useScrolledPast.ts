import { useState } from 'react';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** Whether a list has scrolled beyond `offset`. Renders again only when it crosses that line. */
export function useScrolledPast(scrollY: Pick<SharedValue<number>, 'get'>, offset: number) {
  const [isPast, setIsPast] = useState(false);
  useAnimatedReaction(
    () => scrollY.get() > offset,
    (now, before) => {
      if (now !== before) scheduleOnRN(setIsPast, now);
    },
  );
  return isPast;
}
