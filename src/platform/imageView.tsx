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
      // A list reuses its rows: the earlier row's picture must not stay until the new one is there.
      recyclingKey={typeof props.source === 'object' ? props.source.uri : undefined}
      contentFit={CONTENT_FIT[resizeMode]}
      placeholder={defaultSource}
      placeholderContentFit={CONTENT_FIT[resizeMode]}
    />
  );
}
