interface Touch {
  x: number;
  y: number;
}

/** A browser reports touches in page coordinates, whatever the view's rotation. */
export function alongTurnedView({ y }: Touch): number {
  'worklet';
  return y;
}
