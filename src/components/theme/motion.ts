import { Easing } from 'react-native-reanimated';

/** Animations start fast and ease out. */
export const EASE_OUT = Easing.bezier(0.2, 0.8, 0.2, 1);
