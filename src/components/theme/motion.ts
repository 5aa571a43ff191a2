import { Easing } from 'react-native-reanimated';

const curve = Easing.bezierFn(0.2, 0.8, 0.2, 1);

/**
 * Animations start fast and ease out. On a busy device the first frame's time can lie before the start, where the curve
 * leads backwards.
 */
export const EASE_OUT = (progress: number) => {
  'worklet';
  return curve(Math.max(0, progress));
};
