import { StyleSheet } from 'react-native';

import { useVideo } from '@/components/DetailVideo/useVideo';
import { VideoPlayer } from '@/components/DetailVideo/VideoPlayer';
import { useRootNavigation } from '@/hooks/useRootNavigation';
import { isAndroid } from '@/platform/platformName';

interface VideoPreviewProps {
  videoUri: string;
  poster: string;
  onFullScreen: (isFullScreen: boolean) => void;
}

/** The one video of a draft, over the whole viewer. */
export function VideoPreview({ videoUri, poster, onFullScreen }: VideoPreviewProps) {
  const navigation = useRootNavigation();
  const { windowDimensions, screenDimensions, ...video } = useVideo();
  const { width } = windowDimensions;

  const turned = { top: 0, width: screenDimensions.height, height: screenDimensions.width };
  const upright = isAndroid ? { width, height: (width * 9) / 16 } : { top: 0, bottom: 0, width };
  return (
    <VideoPlayer
      videoUri={videoUri}
      poster={poster}
      initialState={video.playerState}
      onPlayerStateChange={video.setPlayerState}
      onPlayerFullScreen={(isFullScreen) => {
        video.setIsFullScreen(isFullScreen);
        onFullScreen(isFullScreen);
        navigation.setOptions({ navigationBarHidden: isFullScreen });
      }}
      style={[styles.video, video.isFullScreen ? turned : upright]}
    />
  );
}

const styles = StyleSheet.create({
  video: { position: 'absolute', left: 0, zIndex: 100 },
});
