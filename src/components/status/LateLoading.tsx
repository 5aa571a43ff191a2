import type { ReactNode } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Status } from '@/components/status/Status';
import { flex1 } from '@/components/theme/atoms';

/** Most waits are over sooner, and a spinner that flashes looks like a glitch. */
const SHOW_AFTER_MS = 200;

/** A delayed spinner for a page that usually loads at once; `children` render above it. */
export function LateLoading({ children }: { children?: ReactNode }) {
  return (
    <Animated.View entering={FadeIn.delay(SHOW_AFTER_MS)} style={flex1}>
      {children}
      <Status type="loading" />
    </Animated.View>
  );
}
