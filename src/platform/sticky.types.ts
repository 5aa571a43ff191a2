import type { ReactNode } from 'react';
import type { SharedValue } from 'react-native-reanimated';

/** A child of a scroll view's content that stops below something that overlays the scroll view. */
export interface StickyProps {
  /** How far from the scroll view's upper edge it stops. */
  top: number;
  scrollY: SharedValue<number>;
  children: ReactNode;
}
