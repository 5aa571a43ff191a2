import { isAndroid } from './platformName';
import type { TextLinesProps } from './textLines.types';

/** Android reports every line of the text; iOS at most the visible ones, with the rest of the text in the last. */
export const reportTextLines = (onLines: (lines: string[]) => void): TextLinesProps => ({
  // Android joins the text after the ellipsis to the last line, or drops it.
  ...(isAndroid && { ellipsizeMode: 'clip' }),
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
