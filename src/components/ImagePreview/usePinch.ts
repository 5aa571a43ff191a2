import { Gesture, type GestureTouchEvent } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { PictureSize } from '@/hooks/usePictureSize';

import type { Zoom } from './useZoom';

const LARGEST = 5;
/** A pinch that ends below this closes. */
const CLOSING_SCALE = 0.8;

/** Two fingers zoom, and a small pinch closes. */
export function usePinch(
  { scale, x, y, start, settle, zoomTo, grab }: Zoom,
  area: PictureSize,
  onClose: () => void,
) {
  const focal = useSharedValue({ x: 0, y: 0 });

  // The pinch's own focal point is relative to the page in browsers, to this view on phones.
  const followFingers = ({ allTouches: [one, other] }: GestureTouchEvent) => {
    'worklet';
    if (!one || !other) return;
    focal.set({
      x: (one.x + other.x - area.width) / 2,
      y: (one.y + other.y - area.height) / 2,
    });
  };
  return Gesture.Pinch()
    .onTouchesDown(followFingers)
    .onTouchesMove(followFingers)
    .onStart(() => grab(focal.get().x, focal.get().y))
    .onUpdate((event) => {
      const next = Math.min(Math.max(start.get().scale * event.scale, 0.4), LARGEST * 1.2);
      const at = zoomTo(next, focal.get().x, focal.get().y);
      scale.set(next);
      x.set(at.x);
      y.set(at.y);
    })
    .onEnd(() => {
      if (scale.get() < CLOSING_SCALE) return scheduleOnRN(onClose);
      const next = Math.min(Math.max(scale.get(), 1), LARGEST);
      const growth = next / scale.get();
      settle(next, x.get() * growth, y.get() * growth);
    });
}
