import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

/** The part of the animation that a pull runs through. */
const PULLED = 0.46;
const STEP_MS = 200;
const LOOP_MS = 1000;

/** The animation progress for a pull of `offset`. */
const pullProgress = (offset: number, height: number) =>
  Math.min((offset / height) * PULLED, PULLED);

/** The frame of the header's animation: it follows the pull and loops while a refresh runs. */
export function useRefreshProgress() {
  const progress = useSharedValue(0);
  const moveTo = (value: number, duration = STEP_MS) =>
    withTiming(value, { duration, easing: Easing.linear });

  return {
    progress,
    pull: (offset: number, height: number) => progress.set(moveTo(pullProgress(offset, height))),
    loop: (delay = 0) =>
      progress.set(
        withRepeat(withSequence(moveTo(0, 0), withDelay(delay, moveTo(1, LOOP_MS))), -1),
      ),
    rest: () => {
      cancelAnimation(progress);
      progress.set(moveTo(0));
    },
  };
}
