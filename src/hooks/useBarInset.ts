import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { isAndroid } from '@/platform/platformName';

/**
 * The room that a bar at the bottom of a screen leaves for the phone's bottom edge. On Android the stack leaves it for
 * every screen.
 */
export function useBarInset() {
  const { bottom } = useSafeAreaInsets();
  return isAndroid ? 0 : bottom;
}
