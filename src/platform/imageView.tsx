import { Image } from 'expo-image';

import { OBJECT_FIT, type ImageViewProps } from './imageView.types';

/** The phone's cached image view. */
export function ImageView({ ref, resizeMode = 'cover', defaultSource, ...props }: ImageViewProps) {
  return (
    <Image
      {...props}
      ref={ref}
      // A list recycles its rows: the earlier row's picture must not stay until the new one is there.
      recyclingKey={typeof props.source === 'object' ? props.source.uri : undefined}
      contentFit={OBJECT_FIT[resizeMode]}
      placeholder={defaultSource}
      placeholderContentFit={OBJECT_FIT[resizeMode]}
    />
  );
}
