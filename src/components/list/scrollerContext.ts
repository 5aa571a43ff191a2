import { createContext, type ReactElement } from 'react';
import type { SharedValue } from 'react-native-reanimated';

interface ScrollerFrame {
  scrollY?: SharedValue<number>;
  lead?: readonly [header: ReactElement, stickyHeader: ReactElement];
}

/** What a list passes to its scroll view, bypassing the list library. */
export const ScrollerContext = createContext<ScrollerFrame>({});
