import { StyleSheet } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

import type { ImageViewProps, ResizeMode } from './imageView.types';

const OBJECT_FIT = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
} as const satisfies Record<ResizeMode, string>;

/** One plain element: a long list holds hundreds of pictures. The browser caches them. */
export function ImageView({
  source,
  resizeMode = 'cover',
  style,
  onLoad,
  onLoadEnd,
  onError,
  accessibilityLabel,
  defaultSource: _defaultSource,
  ...props
}: ImageViewProps) {
  const uri = typeof source === 'object' ? source.uri : undefined;
  return createElement('img', {
    ...props,
    src: uri || undefined,
    alt: accessibilityLabel ?? '',
    draggable: false,
    decoding: 'async',
    loading: uri?.startsWith('http') ? 'lazy' : 'eager',
    style: [styles.image, { objectFit: OBJECT_FIT[resizeMode] }, style],
    onLoad: (event: { currentTarget: HTMLImageElement }) => {
      const { currentSrc, naturalWidth, naturalHeight } = event.currentTarget;
      onLoad?.({ source: { url: currentSrc, width: naturalWidth, height: naturalHeight } });
      onLoadEnd?.();
    },
    onError: () => {
      onError?.();
      onLoadEnd?.();
    },
  });
}

const styles = StyleSheet.create({
  image: { position: 'relative', zIndex: 0, flexShrink: 0, minWidth: 0, minHeight: 0 },
});
