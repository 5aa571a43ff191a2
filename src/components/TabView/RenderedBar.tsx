import type { ReactNode } from 'react';

interface RenderedBarProps<Bar> {
  render?: (bar: Bar) => ReactNode;
  bar: Bar;
}

/** A screen's header or tab bar, re-rendered only when its props change. */
export function RenderedBar<Bar>({ render, bar }: RenderedBarProps<Bar>) {
  return render?.(bar);
}
