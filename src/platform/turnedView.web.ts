interface Touch {
  x: number;
  y: number;
}

/** A browser's touches are counted along the page, whichever way the view lies. */
export function alongTurnedView({ y }: Touch): number {
  'worklet';
  return y;
}
