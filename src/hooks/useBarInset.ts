import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The bottom safe-area inset for a screen's bottom bar. Its route must be `fullBleed`. */
export const useBarInset = () => useSafeAreaInsets().bottom;
