import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export interface PagerHandle {
  /** Slides to a page. */
  setPage: (page: number) => void;
}

/** A row of pages that the finger moves one at a time. */
export interface PagerProps {
  ref?: Ref<PagerHandle>;
  /** The pager's position, as a fraction: 1.25 is a quarter of the way from page 1 to page 2. */
  position: SharedValue<number>;
  initialPage?: number;
  /** One element for each page, with a key. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}
