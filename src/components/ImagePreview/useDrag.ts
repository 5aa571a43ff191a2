import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withDecay, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import type { useCarouselPage } from '@/components/Carousel/PagingCarousel';
import type { PictureSize } from '@/hooks/usePictureSize';

import { clamp, SETTLE, type Zoom } from './useZoom';

/** A pull down this far, in points, or this fast closes. */
const CLOSING_PULL = 100;
const CLOSING_SPEED = 900;

/**
 * One-finger drag: `move` pans a zoomed picture and then the row, `scroll` scrolls a tall one, and a pull down closes.
 */
export function useDrag(
  { isZoomed, scale, x, y, roomX, roomY, grab }: Zoom,
  page: ReturnType<typeof useCarouselPage>,
  area: PictureSize,
  onClose: () => void,
) {
  const last = useSharedValue({ x: 0, y: 0 });
  const isPull = useSharedValue(false);

  const move = Gesture.Pan()
    .enabled(isZoomed)
    .maxPointers(1)
    .minDistance(4)
    .onStart(({ translationX, translationY }) => {
      grab(0, 0);
      page.grab();
      last.set({ x: translationX, y: translationY });
    })
    .onUpdate(({ translationX, translationY }) => {
      const distance = translationX - last.get().x;
      // A row that was moved aside comes back before the picture moves.
      const back = -page.way.get() * area.width;
      const toRow = back > 0 ? Math.min(distance, back) : Math.max(distance, back);
      const wanted = x.get() + distance - (back === 0 ? 0 : toRow);
      const nextX = clamp(wanted, roomX(scale.get()));
      // Movement beyond the picture's edge moves the row to the next page.
      page.drag(x.get() + distance - nextX);
      x.set(nextX);
      y.set(clamp(y.get() + translationY - last.get().y, roomY(scale.get())));
      last.set({ x: translationX, y: translationY });
    })
    .onEnd(({ velocityX, velocityY }) => {
      const room = { x: roomX(scale.get()), y: roomY(scale.get()) };
      if (Math.abs(page.way.get()) > 0.001) return page.release(velocityX);
      x.set(withDecay({ velocity: velocityX, clamp: [-room.x, room.x] }));
      y.set(withDecay({ velocity: velocityY, clamp: [-room.y, room.y] }));
    });

  const scroll = Gesture.Pan()
    .enabled(!isZoomed)
    .maxPointers(1)
    .activeOffsetY([-10, 10])
    .failOffsetX([-20, 20])
    .onStart(({ translationY }) => {
      grab(0, 0);
      isPull.set(y.get() > roomY(1) - 1);
      last.set({ x: 0, y: translationY });
    })
    .onUpdate(({ translationY }) => {
      const next = y.get() + translationY - last.get().y;
      y.set(isPull.get() ? Math.max(next, -roomY(1)) : clamp(next, roomY(1)));
      last.set({ x: 0, y: translationY });
    })
    .onEnd(({ velocityY }) => {
      const room = roomY(1);
      const pull = y.get() - room;
      if (pull > 0) {
        if (pull > CLOSING_PULL || velocityY > CLOSING_SPEED) scheduleOnRN(onClose);
        else y.set(withTiming(room, SETTLE));
      } else {
        y.set(withDecay({ velocity: velocityY, clamp: [-room, room] }));
      }
    });

  return { move, scroll };
}
