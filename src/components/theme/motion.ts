import { Easing } from 'react-native-reanimated';

/** Whatever moves by itself starts fast and settles softly. */
export const EASE_OUT = Easing.bezier(0.2, 0.8, 0.2, 1);
