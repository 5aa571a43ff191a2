import { isIos } from '@/platform/platformName';

import type { TextLinesProps } from './textLines.types';

/** Splits a laid-out text where the page breaks its lines. */
function readLines(node: Text): string[] {
  const text = node.data;
  const range = document.createRange();
  const bottomAt = (index: number) => {
    range.setStart(node, index);
    range.setEnd(node, index + 1);
    return range.getBoundingClientRect().bottom;
  };
  const lines: string[] = [];
  for (let start = 0; start < text.length;) {
    const bottom = bottomAt(start);
    // Binary search for the first character on a lower line.
    let [low, high] = [start + 1, text.length];
    while (low < high) {
      const middle = (low + high) >> 1;
      if (bottomAt(middle) > bottom + 1) high = middle;
      else low = middle + 1;
    }
    lines.push(text.slice(start, low));
    start = low;
  }
  return lines;
}

function linesOf(element: HTMLElement): string[] {
  const node = element.firstChild;
  const lines = node?.nodeType === Node.TEXT_NODE ? readLines(node as Text) : [];
  const drawn = Number(getComputedStyle(element).webkitLineClamp) || lines.length;
  if (!isIos || lines.length <= drawn) return lines;
  return [...lines.slice(0, drawn - 1), lines.slice(drawn - 1).join('')];
}

/** Reports lines like the phone OS that the browser simulates. */
export const reportTextLines = (onLines: (lines: string[]) => void): TextLinesProps => ({
  onLayout: ({ nativeEvent }) => {
    const { target } = nativeEvent as unknown as { target?: HTMLElement };
    if (target) onLines(linesOf(target));
  },
});
