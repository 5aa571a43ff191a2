/*
 * Puts a tappable layer over the video and mounts the rows in it only while useFading reports them
 * visible. Button presses and seeks adjust the fading and are reported to the caller, which owns
 * the player state, progress and full-screen flag and passes the new values back. Pausing or
 * holding the thumb cancels the countdown to the fade, and playing on starts it again.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { flex1 } from '@/components/theme/atoms';
import { ws } from '@/core/scale';

import { Controls } from './Controls';
import { PLAYER_STATES } from './playerStates';
import { useFading } from './useFading';

export { PLAYER_STATES };

interface MediaControlsProps {
  /** Fills the row on top. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  toolbarStyle?: StyleProp<ViewStyle>;
  /** Seconds. */
  duration: number;
  progress: number;
  playerState: PLAYER_STATES;
  isLoading?: boolean;
  isFullScreen?: boolean;
  mainColor?: string;
  /**
   * Read on the first render only; later changes have no effect.
   */
  showOnStart?: boolean;
  /** How long the controls stay, in milliseconds. */
  fadeOutDelay?: number;
  /**
   * Goes to the whole bottom row, not to the seek bar alone.
   */
  sliderStyle?: { containerStyle?: StyleProp<ViewStyle> };
  /** Called with the requested state. */
  onPaused?: (state: PLAYER_STATES) => void;
  onReplay?: () => void;
  onSeek?: (position: number) => void;
  onFullScreen?: (isFullScreen: boolean) => void;
}

/** The controls over a video. Controlled by the caller, to which it reports presses. */
export function MediaControls({
  children,
  containerStyle,
  toolbarStyle,
  duration,
  progress,
  playerState,
  isFullScreen,
  mainColor = 'rgba(12, 83, 175, 0.9)',
  showOnStart = true,
  fadeOutDelay = 5000,
  sliderStyle,
  onPaused,
  onReplay,
  onSeek,
  onFullScreen,
}: MediaControlsProps) {
  const { opacity, isVisible, fadeOut, toggle, stay, hide } = useFading(showOnStart, fadeOutDelay);
  // Reads the shared value in a worklet, so the fade runs without a React render for each frame.
  const fading = useAnimatedStyle(() => ({ opacity: opacity.get() }));

  // An effect event sees the current toggle, so the effect can depend on playerState alone.
  const showEnd = useEffectEvent(() => toggle());
  useEffect(() => {
    if (playerState === PLAYER_STATES.ENDED) showEnd();
  }, [playerState]);

  // While playing, a press pauses and keeps the controls up; otherwise it starts the countdown and
  // asks for play or replay.
  const pressPlay = () => {
    if (playerState === PLAYER_STATES.PLAYING) {
      stay();
      return onPaused?.(PLAYER_STATES.PAUSED);
    }
    fadeOut(fadeOutDelay);
    // The end has its own callback, as the caller must move back to the start before it plays.
    if (playerState === PLAYER_STATES.ENDED) onReplay?.();
    else onPaused?.(PLAYER_STATES.PLAYING);
  };

  // With the rows unmounted, a tap cannot hit an invisible button and lands on the Pressable,
  // which shows them again.
  return (
    <Pressable
      testID="controls"
      accessible={false}
      tabIndex={-1}
      onPress={toggle}
      style={[StyleSheet.absoluteFill, containerStyle]}
    >
      <Animated.View style={[styles.rows, fading]}>
        {isVisible && (
          <>
            <LinearGradient
              colors={['rgba(17,13,7,0)', 'rgba(17,13,7,0.7)']}
              style={styles.shade}
            />
            <View style={[styles.toolbar, toolbarStyle]}>{children}</View>
            <View style={flex1} />
            <Controls
              color={mainColor}
              playerState={playerState}
              progress={progress}
              duration={duration}
              isFullScreen={isFullScreen}
              style={sliderStyle?.containerStyle}
              onPlayPress={pressPlay}
              onFullScreenPress={() => {
                onFullScreen?.(!isFullScreen);
                // Hidden at once, with no fade, while the player changes its size and rotation.
                hide();
              }}
              onHold={stay}
              onSeek={(position) => {
                // The drag stopped the countdown through onHold; a playing video starts it anew, a
                // paused one keeps its controls.
                if (playerState === PLAYER_STATES.PLAYING) fadeOut(fadeOutDelay);
                onSeek?.(position);
              }}
            />
          </>
        )}
      </Animated.View>
    </Pressable>
  );
}

MediaControls.Toolbar = function Toolbar({ children }: { children?: ReactNode }) {
  return children;
};

const styles = StyleSheet.create({
  rows: { flex: 1, justifyContent: 'space-between', paddingHorizontal: ws(5) },
  /** Keeps the times readable over a bright picture. */
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: ws(70) },
  toolbar: { flex: 1, flexDirection: 'row', alignItems: 'flex-start' },
});
