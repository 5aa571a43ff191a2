import { useCallback, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, type LayoutChangeEvent } from 'react-native';
import { unstable_createElement as createElement } from 'react-native-web';

import { OBJECT_FIT, type ImageViewProps } from './imageView.types';

/** A picture keeps its own size between two edges, where a phone's view fills the room. */
function fillBetweenEdges(style: ImageViewProps['style']) {
  const { position, left, right, top, bottom } = StyleSheet.flatten(style) ?? {};
  if (position !== 'absolute') return undefined;
  return {
    width: left !== undefined && right !== undefined ? '100%' : undefined,
    height: top !== undefined && bottom !== undefined ? '100%' : undefined,
  } as const;
}

/** A transparent dot. The browser draws a border and an icon where there is no picture, or a failed one. */
const BLANK = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';

/** A plain element gets no layout events from React Native. */
function useLayoutRef(onLayout: ImageViewProps['onLayout']) {
  // Re-observing for each new handler would report again, and a handler that sets state would loop.
  const latest = useRef(onLayout);
  useLayoutEffect(() => {
    latest.current = onLayout;
  });
  return useCallback((image: HTMLImageElement) => {
    const observer = new ResizeObserver(() => {
      const { offsetLeft: x, offsetTop: y, offsetWidth: width, offsetHeight: height } = image;
      latest.current?.({ nativeEvent: { layout: { x, y, width, height } } } as LayoutChangeEvent);
    });
    observer.observe(image);
    return () => observer.disconnect();
  }, []);
}

/** One plain element: a long list holds hundreds of pictures. The browser caches them. */
export function ImageView({
  source,
  resizeMode = 'cover',
  style,
  onLoad,
  onLoadEnd,
  onLayout,
  onError,
  accessibilityLabel,
  defaultSource: _defaultSource,
  ...props
}: ImageViewProps) {
  const uri = typeof source === 'object' ? source.uri : undefined;
  const [failed, setFailed] = useState<string>();
  const layoutRef = useLayoutRef(onLayout);
  const isBlank = !uri || uri === failed;
  return createElement('img', {
    ...props,
    ref: onLayout ? layoutRef : props.ref,
    // Else the earlier picture stays until the new one is there.
    key: uri,
    src: isBlank ? BLANK : uri,
    alt: accessibilityLabel ?? '',
    draggable: false,
    decoding: 'async',
    loading: uri?.startsWith('http') ? 'lazy' : 'eager',
    style: [styles.image, { objectFit: OBJECT_FIT[resizeMode] }, fillBetweenEdges(style), style],
    onLoad: (event: { currentTarget: HTMLImageElement }) => {
      if (isBlank) return;
      const { currentSrc, naturalWidth, naturalHeight } = event.currentTarget;
      onLoad?.({ source: { url: currentSrc, width: naturalWidth, height: naturalHeight } });
      onLoadEnd?.();
    },
    onError: () => {
      setFailed(uri);
      onError?.();
      onLoadEnd?.();
    },
  });
}

const styles = StyleSheet.create({
  image: {
    position: 'relative',
    zIndex: 0,
    // A border is inside the picture's size, as on a phone.
    boxSizing: 'border-box',
    flexShrink: 0,
    minWidth: 0,
    minHeight: 0,
  },
});
