import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ws } from '@/core/scale';

/** Height of the phone's own bar at the bottom; 0 without one. */
export const useFooterBarHeight = () => ws(useSafeAreaInsets().bottom || 0);
