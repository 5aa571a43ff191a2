import type { ReactNode } from 'react';
import Animated, { FadeIn } from 'react-native-reanimated';

import { Status } from '@/components/status/Status';
import { flex1 } from '@/components/theme/atoms';

/** Most waits are over sooner, and a ring that flashes up looks like a fault. */
const SHOW_AFTER_MS = 200;

/** The busy ring for a page that is usually there at once; `children` stand above it. */
export function LateLoading({ children }: { children?: ReactNode }) {
  return (
    <Animated.View entering={FadeIn.delay(SHOW_AFTER_MS)} style={flex1}>
      {children}
      <Status type="loading" />
    </Animated.View>
  );
}
