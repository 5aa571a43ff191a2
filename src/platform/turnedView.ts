interface Touch {
  x: number;
  y: number;
}

/** A touch's position along a view rotated 90 degrees clockwise. */
export function alongTurnedView({ x }: Touch): number {
  'worklet';
  return x;
}
