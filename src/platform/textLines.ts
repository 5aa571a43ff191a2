import { isAndroid } from './platformName';
import type { TextLinesProps } from './textLines.types';

/** Android tells every line of the text, iOS at most those that are drawn, the rest of the text in the last. */
export const reportTextLines = (onLines: (lines: string[]) => void): TextLinesProps => ({
  // Android joins what lies below a text's dots to the last line, or drops it.
  ...(isAndroid && { ellipsizeMode: 'clip' }),
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
