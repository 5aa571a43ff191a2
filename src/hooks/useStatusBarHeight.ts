import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ws } from '@/core/scale';

/** Height of the status bar; 0 on a screen without one. */
export const useStatusBarHeight = () => ws(useSafeAreaInsets().top || 0);
