interface Touch {
  x: number;
  y: number;
}

/** Where a touch lies along a view that is turned on its side, a quarter to the right. */
export function alongTurnedView({ x }: Touch): number {
  'worklet';
  return x;
}
