import { useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

import type { VideoViewProps } from './videoView.types';

interface VideoEvent {
  currentTarget: HTMLVideoElement;
}

export function VideoView({
  ref,
  uri,
  headers: _headers,
  paused,
  muted,
  resizeMode = 'contain',
  style,
  onLoad,
  onFirstFrame,
  onProgress,
  onEnd,
}: VideoViewProps) {
  const [video, setVideo] = useState<HTMLVideoElement | null>(null);
  useImperativeHandle(ref, () => ({
    seek: (position) => void (video && Object.assign(video, { currentTime: position })),
  }));

  // A cached file loads before the view is attached to the page, and its events are lost.
  const catchUp = useEffectEvent(({ readyState, duration }: HTMLVideoElement) => {
    if (readyState >= HTMLMediaElement.HAVE_METADATA) onLoad?.(duration);
    if (readyState >= HTMLMediaElement.HAVE_CURRENT_DATA) onFirstFrame?.();
  });
  useEffect(() => {
    if (video) catchUp(video);
  }, [video]);

  useEffect(() => {
    if (!video) return;
    if (paused) return video.pause();
    const giveSound = () => Object.assign(video, { muted: !!muted });
    video.play().catch((error: DOMException) => {
      if (error.name !== 'NotAllowedError') return;
      // A browser plays without sound until the first press on its page.
      video.muted = true;
      document.addEventListener('click', giveSound, { once: true });
      video.play().catch(() => {});
    });
    return () => document.removeEventListener('click', giveSound);
  }, [video, paused, muted, uri]);

  return createElement('video', {
    ref: setVideo,
    src: uri || undefined,
    muted,
    playsInline: true,
    preload: 'metadata',
    style: [styles.video, { objectFit: resizeMode }, style],
    onLoadedMetadata: ({ currentTarget }: VideoEvent) => onLoad?.(currentTarget.duration),
    onLoadedData: () => onFirstFrame?.(),
    onTimeUpdate: ({ currentTarget }: VideoEvent) => onProgress?.(currentTarget.currentTime),
    onEnded: () => onEnd?.(),
  });
}

const styles = StyleSheet.create({
  video: { minWidth: 0, minHeight: 0 },
});
