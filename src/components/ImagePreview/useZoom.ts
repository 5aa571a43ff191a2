import { useLayoutEffect, useState } from 'react';
import { cancelAnimation, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { EASE_OUT } from '@/components/theme/motion';
import type { PictureSize } from '@/hooks/usePictureSize';

export const SETTLE = { duration: 240, easing: EASE_OUT };

export function clamp(value: number, room: number) {
  'worklet';
  return Math.min(Math.max(value, -room), room);
}

/** The position and scale of the zoomed content. */
export function useZoom(area: PictureSize, content: PictureSize) {
  const [isZoomed, setZoomed] = useState(false);
  const scale = useSharedValue(1);
  // The content's centre, relative to the area's centre.
  const x = useSharedValue(0);
  const top = Math.max(0, (content.height - area.height) / 2);
  const y = useSharedValue(top);
  const start = useSharedValue({ scale: 1, x: 0, y: 0, focalX: 0, focalY: 0 });

  // Content of another height begins at its own top.
  useLayoutEffect(() => y.set(top), [y, top]);

  /** How far the content may move from the centre without leaving a gap. */
  const roomX = (at: number) => {
    'worklet';
    return Math.max(0, (content.width * at - area.width) / 2);
  };
  const roomY = (at: number) => {
    'worklet';
    return Math.max(0, (content.height * at - area.height) / 2);
  };
  const settle = (nextScale: number, nextX: number, nextY: number) => {
    'worklet';
    scale.set(withTiming(nextScale, SETTLE));
    x.set(withTiming(clamp(nextX, roomX(nextScale)), SETTLE));
    y.set(withTiming(clamp(nextY, roomY(nextScale)), SETTLE));
    scheduleOnRN(setZoomed, nextScale > 1);
  };
  /** Zooms so that the point under the fingers stays there. */
  const zoomTo = (nextScale: number, focalX: number, focalY: number) => {
    'worklet';
    const from = start.get();
    const growth = nextScale / from.scale;
    return {
      x: focalX - (from.focalX - from.x) * growth,
      y: focalY - (from.focalY - from.y) * growth,
    };
  };
  const grab = (focalX: number, focalY: number) => {
    'worklet';
    cancelAnimation(scale);
    cancelAnimation(x);
    cancelAnimation(y);
    start.set({ scale: scale.get(), x: x.get(), y: y.get(), focalX, focalY });
  };

  const reset = () => {
    'worklet';
    if (scale.get() === 1) return;
    scale.set(1);
    x.set(0);
    y.set(roomY(1));
    scheduleOnRN(setZoomed, false);
  };

  return { isZoomed, scale, x, y, start, roomX, roomY, settle, zoomTo, grab, reset };
}

export type Zoom = ReturnType<typeof useZoom>;
