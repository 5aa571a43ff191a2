import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room that a bar at the bottom of a screen leaves for the phone's bottom edge. Its route must be `fullBleed`. */
export const useBarInset = () => useSafeAreaInsets().bottom;
