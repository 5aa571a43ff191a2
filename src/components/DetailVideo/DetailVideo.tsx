/*
 * Pins a player over a detail screen and wires it to the state from useVideo: the player reports
 * its state and full-screen changes, and the full-screen flag chooses where the next render puts
 * it.
 */
import { StyleSheet } from 'react-native';

import { HEADER_HANG, HEADER_HEIGHT } from '@/core/scale';
import { useStatusBarHeight } from '@/hooks/useStatusBarHeight';

import { useVideo } from './useVideo';
import { VideoPlayer } from './VideoPlayer';

interface DetailVideoProps {
  videoUri: string;
  poster?: string;
}

/** The video of a detail screen, just below its header. The screen's content begins `videoHeight` further down. */
export function DetailVideo({ videoUri, poster = '' }: DetailVideoProps) {
  const { screenDimensions, videoHeight, isFullScreen, ...video } = useVideo();
  const top = HEADER_HEIGHT + (useStatusBarHeight() || HEADER_HANG);
  // Full screen swaps the sides, since the player turns itself by 90 degrees: a 400 by 800 screen
  // gives an 800 by 400 box.
  const place = isFullScreen
    ? { top: 0, width: screenDimensions.height, height: screenDimensions.width }
    : { top, width: screenDimensions.width, height: videoHeight };
  return (
    <VideoPlayer
      videoUri={videoUri}
      poster={poster}
      initialState={video.playerState}
      onPlayerStateChange={video.setPlayerState}
      onPlayerFullScreen={video.setIsFullScreen}
      style={[styles.video, place]}
    />
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', left: 0, zIndex: 100 },
});
