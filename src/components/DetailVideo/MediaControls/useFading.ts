/*
 * Pairs a mounted flag with an animated opacity: showing mounts first and then fades in, fading
 * out unmounts last. Each call writes opacity, which cancels a running animation, so the latest
 * call wins.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useSharedValue, withDelay, withSequence, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

const FADE = { duration: 500 };

/** Controls that appear on a tap and hide automatically. */
export function useFading(showOnStart: boolean, fadeOutDelay: number) {
  const [isVisible, setVisible] = useState(showOnStart);
  const opacity = useSharedValue(showOnStart ? 1 : 0);

  const away = () =>
    withTiming(0, FADE, (finished) => {
      'worklet';
      // A cancelled fade reports false here; without the check it would unmount controls that were
      // just shown again.
      if (finished) scheduleOnRN(setVisible, false);
    });
  const fadeOut = (delay = 0) => opacity.set(withDelay(delay, away()));
  const fadeIn = () => {
    setVisible(true);
    opacity.set(withSequence(withTiming(1, FADE), withDelay(fadeOutDelay, away())));
  };

  const begin = useEffectEvent(() => fadeOut(fadeOutDelay));
  useEffect(() => begin(), []);

  return {
    opacity,
    isVisible,
    fadeOut,
    // Any opacity above 0 counts as shown, even in mid-fade.
    toggle: () => (opacity.get() > 0 ? fadeOut() : fadeIn()),
    /** Shows them until the next tap. */
    stay: () => {
      setVisible(true);
      opacity.set(withTiming(1, FADE));
    },
    hide: () => {
      setVisible(false);
      opacity.set(0);
    },
  };
}
