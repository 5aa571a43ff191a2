import { placePopover, type Placement } from '@/components/overlay/placePopover';

const SCREEN = { x: 0, y: 0, width: 400, height: 800 };

test.each<[string, Placement, number, number, number[]]>([
  ['centred', 'bottom', 200, 400, [165, 430]],
  ['right edges together', 'top right', 200, 400, [125, 340]],
  ['top edges together', 'left top', 200, 400, [90, 405]],
  ['moved back onto the screen', 'bottom', 380, 400, [300, 430]],
  ['above, for want of room', 'bottom left', 200, 760, [205, 700]],
  ['to the right, for want of room', 'left bottom', 10, 400, [40, 375]],
])('%s: %s', (_name, placement, x, y, expected) => {
  const { left, top } = placePopover(
    { x, y, width: 20, height: 20 },
    { width: 100, height: 50 },
    SCREEN,
    {
      placement,
      offset: 10,
      crossOffset: 5,
    },
  );
  expect([left, top]).toEqual(expected);
});
