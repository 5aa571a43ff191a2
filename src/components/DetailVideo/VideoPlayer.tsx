/*
 * Joins the video view, its poster and the controls around two hooks: usePlayback decides whether
 * the video is paused, useFullScreen whether the player is turned. The view reports its length,
 * position and end; the controls report presses, which become playback events, seeks or a turn,
 * and the result flows back to both as props. A seek reaches the view by a call through the ref,
 * not by a prop, so the progress shown has to be updated beside it.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { DFastImage } from '@/components/DFastImage';
import { styleConfig } from '@/components/theme/styleConfig';
import { log } from '@/core/log';
import { getAppUserAgent } from '@/core/userAgent';
import { VideoView } from '@/platform/videoView';
import type { VideoViewHandle } from '@/platform/videoView.types';

import { MediaControls, PLAYER_STATES } from './MediaControls/MediaControls';
import { useFullScreen } from './useFullScreen';
import { usePlayback } from './usePlayback';
import { withAnchorPoint } from './withAnchorPoint';

const CENTRE = { x: 0.5, y: 0.5 };

/** Rotates the player by 90 degrees to fill the portrait screen. */
function turnToSide(size: { width: number; height: number }) {
  // After the turn the x axis points down the screen and the y axis left, so one shift serves
  // both. An 800 by 400 box at the origin, rotated about its centre, covers x 200 to 600 and y
  // -200 to 600; the shift of 200 brings it to 0 to 400 and 0 to 800.
  const shift = (size.width - size.height) / 2;
  const transform = [
    { rotate: '90deg' },
    { perspective: 400 },
    { translateX: shift },
    { translateY: shift },
  ];
  return withAnchorPoint({ transform }, CENTRE, size) as ViewStyle;
}

/** A size that the caller gives is known one frame before the laid-out one. */
function sizeOf(style: StyleProp<ViewStyle>, laidOut: { width: number; height: number }) {
  const { width, height } = StyleSheet.flatten(style) ?? {};
  // Percentages and missing sides cannot be used to compute the shift, so the measured size is
  // taken then.
  return typeof width === 'number' && typeof height === 'number' ? { width, height } : laidOut;
}

interface VideoPlayerProps {
  videoUri: string;
  poster?: string;
  /** `PLAYING` starts the video as soon as its screen is focused. */
  initialState?: PLAYER_STATES;
  /**
   * Only the initial mode; afterwards the full-screen button and the back key change it.
   */
  fullScreen?: boolean;
  muted?: boolean;
  style?: StyleProp<ViewStyle>;
  onPlayerStateChange?: (state: PLAYER_STATES) => void;
  onPlayerFullScreen?: (isFullScreen: boolean) => void;
  /** Given the position in seconds. */
  setVideoPosition?: (position: number) => void;
  onPress?: () => void;
}

/** A video with its controls. It plays only while its own screen is focused. */
export function VideoPlayer({
  videoUri,
  poster,
  initialState = PLAYER_STATES.PAUSED,
  fullScreen = false,
  muted,
  style,
  onPlayerStateChange,
  onPlayerFullScreen,
  setVideoPosition,
  onPress,
}: VideoPlayerProps) {
  const video = useRef<VideoViewHandle>(null);
  const { playerState, paused, dispatch } = usePlayback(initialState, onPlayerStateChange);
  const { isFullScreen, turn } = useFullScreen(fullScreen, onPlayerFullScreen);
  // Whole seconds; undefined until the view has loaded, and the controls get 0 meanwhile.
  const [duration, setDuration] = useState<number>();
  /** Whole seconds, as the controls show them. */
  const [progress, setProgress] = useState(0);
  // The poster covers the view until its first frame, then goes.
  const [hasPicture, setHasPicture] = useState(false);
  const [laidOut, setLaidOut] = useState({ width: 0, height: 0 });
  const isLoading = duration === undefined;

  // Shows the new position at once, without waiting for the next progress report: 12.7 seeks to
  // 12.7 and shows 12.
  const moveTo = (position: number) => {
    video.current?.seek(position);
    setProgress(Math.trunc(position));
  };

  return (
    <View
      onLayout={({ nativeEvent }) => setLaidOut(nativeEvent.layout)}
      // Keeps touches from the views below.
      onStartShouldSetResponder={() => true}
      onTouchEnd={() => onPress?.()}
      style={[styles.player, style, isFullScreen && turnToSide(sizeOf(style, laidOut))]}
    >
      <VideoView
        ref={video}
        uri={videoUri}
        headers={{ 'User-Agent': getAppUserAgent() }}
        paused={paused}
        muted={muted}
        style={styles.video}
        onLoad={(length) => setDuration(Math.trunc(length))}
        onFirstFrame={() => setHasPicture(true)}
        onProgress={(position) => {
          // Until the length is known the seek bar has no scale, so early reports are dropped.
          if (isLoading) return;
          setProgress(Math.trunc(position));
          // The caller gets the exact position, not the truncated one.
          setVideoPosition?.(position);
        }}
        onEnd={() => dispatch('ended')}
      />
      {!!poster && !hasPicture && (
        <DFastImage
          source={{ uri: poster }}
          resizeMode="contain"
          style={[StyleSheet.absoluteFill, styles.poster]}
        />
      )}
      <MediaControls
        showOnStart={false}
        fadeOutDelay={2500}
        mainColor="#faeeba"
        isFullScreen={isFullScreen}
        duration={duration ?? 0}
        isLoading={isLoading}
        playerState={playerState}
        progress={progress}
        onPaused={(requested) => dispatch({ requested })}
        onReplay={() => {
          // The seek comes before the event that unpauses, so the view is sent back to the start
          // before it runs again.
          moveTo(0);
          setVideoPosition?.(0);
          dispatch('replayed');
        }}
        onSeek={(position) => {
          log.info('on seek:', position);
          moveTo(position);
          // Changes something only after the end: ENDED becomes PAUSED, so the button plays on
          // from here.
          dispatch('sought');
        }}
        onFullScreen={turn}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  player: { backgroundColor: styleConfig.background.$defaultColor },
  video: { flex: 1, backgroundColor: '#000' },
  poster: { backgroundColor: '#000' },
});
