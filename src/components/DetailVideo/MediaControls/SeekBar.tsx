/*
 * Maps a position between 0 and maximum to a share from 0 to 1, and that share to the place of the
 * thumb and the width of the played line. Outside a drag the share follows the value prop; during
 * one the finger sets it and the prop is ignored. The gesture runs in worklets on the UI thread
 * and calls back to the React side only at the start and the release.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { images } from '@/assets/images';
import { DFastImage } from '@/components/DFastImage';
import { ws } from '@/core/scale';
import { alongTurnedView } from '@/platform/turnedView';

const THUMB = ws(15);

interface SeekBarProps {
  value: number;
  maximum: number;
  color: string;
  /** Whether it is inside a view rotated by 90 degrees. */
  isTurned?: boolean;
  /** Called when a drag of the thumb starts. */
  onHold?: () => void;
  /** Called with the value at which the thumb was released. */
  onSeek?: (value: number) => void;
}

/** A track with a thumb that follows the finger. */
export function SeekBar({ value, maximum, color, isTurned, onHold, onSeek }: SeekBarProps) {
  // 0 until the first layout; follow leaves the share alone until then.
  const [width, setWidth] = useState(0);
  const share = useSharedValue(0);
  const isHeld = useSharedValue(false);

  useEffect(() => {
    // Playback must not pull the thumb from under the finger. A maximum of 0 would divide by zero,
    // and a value past the end stops at 1.
    if (!isHeld.get()) share.set(maximum > 0 ? Math.min(1, value / maximum) : 0);
  }, [value, maximum, share, isHeld]);

  const hold = () => onHold?.();
  const seek = (at: number) => onSeek?.(at * maximum);
  const follow = (x: number) => {
    'worklet';
    // Half a thumb is taken off so that its centre sits under the finger: with a width of 115 and
    // a thumb of 15, x = 65 gives 57.5 / 100 = 0.575.
    if (width > 0) share.set(Math.min(Math.max((x - THUMB / 2) / (width - THUMB), 0), 1));
  };
  const slide = Gesture.Pan()
    .enabled(maximum > 0)
    .minDistance(0)
    .onBegin((event) => {
      isHeld.set(true);
      scheduleOnRN(hold);
      follow(isTurned ? alongTurnedView(event) : event.x);
    })
    .onUpdate((event) => follow(isTurned ? alongTurnedView(event) : event.x))
    .onFinalize(() => {
      // A gesture can finalize without having begun, and must not report a seek then.
      if (!isHeld.get()) return;
      isHeld.set(false);
      scheduleOnRN(seek, share.get());
    });

  const thumbPlace = useAnimatedStyle(() => ({
    transform: [{ translateX: share.get() * (width - THUMB) }],
  }));
  // Ends at the centre of the thumb, hence the extra half.
  const played = useAnimatedStyle(() => ({ width: share.get() * (width - THUMB) + THUMB / 2 }));

  return (
    <GestureDetector gesture={slide}>
      <View
        accessibilityRole="adjustable"
        accessibilityLabel="播放进度"
        accessibilityValue={{ min: 0, max: maximum, now: value }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        style={styles.box}
      >
        <View style={styles.track} />
        <Animated.View style={[styles.played, { backgroundColor: color }, played]} />
        <Animated.View style={[styles.thumb, thumbPlace]}>
          <DFastImage source={images['components/video/thumb'].source} size={THUMB} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, height: '100%', justifyContent: 'center' },
  track: {
    height: ws(2),
    marginHorizontal: THUMB / 2,
    backgroundColor: 'rgba(216, 202, 173, 0.35)',
  },
  played: { position: 'absolute', left: 0, height: ws(2) },
  thumb: { position: 'absolute', left: 0 },
});
