import { useState } from 'react';
import { useAnimatedReaction, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { isAtRest } from './usePages';

/** Whether the pager last came to rest on this tab: the selected state for screen readers. */
export function useIsChosen(index: number, indexDecimal: SharedValue<number>) {
  const [isChosen, setChosen] = useState(false);
  useAnimatedReaction(
    () => (isAtRest(indexDecimal.get()) ? Math.round(indexDecimal.get()) === index : null),
    (chosen, before) => {
      if (chosen !== null && chosen !== before) scheduleOnRN(setChosen, chosen);
    },
    [index],
  );
  return isChosen;
}
