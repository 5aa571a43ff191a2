import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView as ExpoVideoView } from 'expo-video';
import { useEffect, useImperativeHandle } from 'react';

import type { VideoViewProps } from './videoView.types';

const REPORTS_EVERY = 0.25;

export function VideoView({
  ref,
  uri,
  headers,
  paused,
  muted = false,
  resizeMode = 'contain',
  style,
  onLoad,
  onFirstFrame,
  onProgress,
  onEnd,
}: VideoViewProps) {
  const player = useVideoPlayer(uri ? { uri, headers } : null, (created) => {
    created.timeUpdateEventInterval = REPORTS_EVERY;
  });
  useImperativeHandle(ref, () => ({
    seek: (position) => void Object.assign(player, { currentTime: position }),
  }));

  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.(duration));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => onProgress?.(currentTime));
  useEventListener(player, 'playToEnd', () => onEnd?.());

  useEffect(() => {
    Object.assign(player, { muted });
  }, [player, muted]);
  useEffect(() => {
    if (paused) player.pause();
    else if (player.duration > 0 && player.currentTime >= player.duration) player.replay();
    else player.play();
  }, [player, paused]);

  return (
    <ExpoVideoView
      // The browser's player has a type of its own.
      player={player as never}
      nativeControls={false}
      contentFit={resizeMode}
      // A surface can't be rotated for the full screen.
      surfaceType="textureView"
      onFirstFrameRender={onFirstFrame}
      style={style}
    />
  );
}
