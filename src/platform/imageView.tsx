import { Image } from 'expo-image';

import type { ImageViewProps, ResizeMode } from './imageView.types';

const CONTENT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const satisfies Record<ResizeMode, string>;

/** The phone's cached image view. */
export function ImageView({ ref, resizeMode = 'cover', defaultSource, ...props }: ImageViewProps) {
  return (
    <Image
      {...props}
      ref={ref}
      contentFit={CONTENT_FIT[resizeMode]}
      placeholder={defaultSource}
      placeholderContentFit={CONTENT_FIT[resizeMode]}
    />
  );
}
