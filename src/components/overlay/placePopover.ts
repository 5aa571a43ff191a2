type Side = 'top' | 'bottom' | 'left' | 'right';

/** The side of the trigger, then the edge that the two have in common; centred without one. */
export type Placement =
  Side | `${'top' | 'bottom'} ${'left' | 'right'}` | `${'left' | 'right'} ${'top' | 'bottom'}`;

interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface PopoverPosition {
  placement?: Placement;
  /** The gap between the trigger and the popover. */
  offset?: number;
  /** Shifts it along the trigger's side: to the right, or down. */
  crossOffset?: number;
}

type Span = readonly [start: number, length: number];

const keepInside = (start: number, length: number, [from, room]: Span) =>
  Math.max(from, Math.min(start, from + room - length));

function beside([start, extent]: Span, length: number, room: Span, gap: number, isBefore: boolean) {
  const before = start - gap - length;
  const after = start + extent + gap;
  const choices = isBefore ? [before, after] : [after, before];
  return (
    choices.find((at) => keepInside(at, length, room) === at) ??
    keepInside(choices[0], length, room)
  );
}

function along([start, extent]: Span, length: number, edge?: string) {
  if (edge === 'left' || edge === 'top') return start;
  return start + (extent - length) / (edge ? 1 : 2);
}

/** Where a popover goes. It changes sides when only the other one has room, and never leaves `bounds`. */
export function placePopover(
  trigger: Rect,
  { width, height }: Pick<Rect, 'width' | 'height'>,
  bounds: Rect,
  { placement = 'bottom', offset = 0, crossOffset = 0 }: PopoverPosition,
) {
  const [side, edge] = placement.split(' ');
  const place = (span: Span, length: number, room: Span, before: Side, after: Side) =>
    side === before || side === after
      ? beside(span, length, room, offset, side === before)
      : keepInside(along(span, length, edge) + crossOffset, length, room);
  return {
    left: place([trigger.x, trigger.width], width, [bounds.x, bounds.width], 'left', 'right'),
    top: place([trigger.y, trigger.height], height, [bounds.y, bounds.height], 'top', 'bottom'),
  };
}
