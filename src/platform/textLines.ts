import type { TextLinesProps } from './textLines.types';

/** Android tells every line of the text, iOS at most those that are drawn, the rest of the text in the last. */
export const reportTextLines = (onLines: (lines: string[]) => void): TextLinesProps => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text }) => text)),
});
