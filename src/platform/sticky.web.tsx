import { View, type ViewStyle } from 'react-native';

import type { StickyProps } from './sticky.types';

/** Left to the browser: a view that follows scroll events trails a frame behind. */
export function Sticky({ top, children }: StickyProps) {
  return (
    <View style={{ position: 'sticky', top, zIndex: 1 } as unknown as ViewStyle}>{children}</View>
  );
}
