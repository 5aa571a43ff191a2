import type { ReactNode } from 'react';

interface RenderedBarProps<Bar> {
  render?: (bar: Bar) => ReactNode;
  bar: Bar;
}

/** What a screen draws for its header or tab bar, drawn again only when its props change. */
export function RenderedBar<Bar>({ render, bar }: RenderedBarProps<Bar>) {
  return render?.(bar);
}
