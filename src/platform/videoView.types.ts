import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoViewHandle {
  /** Jumps to a position, in seconds. */
  seek: (position: number) => void;
}

/** A video without controls; it never plays while the app is in the background. */
export interface VideoViewProps {
  ref?: Ref<VideoViewHandle>;
  uri: string;
  /** Sent on phones only: a page can't choose the headers of its videos. */
  headers?: Record<string, string>;
  paused: boolean;
  muted?: boolean;
  /** "contain" unless told otherwise. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  /** Given the length in seconds. */
  onLoad?: (duration: number) => void;
  onFirstFrame?: () => void;
  onProgress?: (position: number) => void;
  onEnd?: () => void;
}
