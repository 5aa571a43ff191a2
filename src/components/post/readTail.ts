import { getStrCharacterLength, sliceStrCharacter } from '@/core/format/text';
import { isAndroid } from '@/platform/platformName';

/** A text whose last line is rendered on its own, beside the "more" marker. */
export interface CutText {
  start: string;
  tail: string;
  isLonger: boolean;
}

const SHOWN = 6;
/** Units beside the marker; a Chinese character counts twice. */
const TAIL_LENGTH = 32;

/** Android reports every line of a text, hidden ones included. */
function readAllLines(lines: string[], wanted: number): CutText {
  const start = lines.slice(0, wanted - 1).join('');
  const last = lines[wanted - 1].trimEnd();
  const isLonger = lines.length > SHOWN || getStrCharacterLength(last) > TAIL_LENGTH;
  if (!isLonger) return { start, tail: last, isLonger };
  return { start, tail: `${sliceStrCharacter(last, TAIL_LENGTH)}...`, isLonger };
}

/** iOS reports only the visible lines; the last may hold the rest of the text, further paragraphs too. */
const readDrawnLines = (lines: string[], wanted: number): CutText => ({
  start: lines
    .slice(0, wanted - 1)
    .join('')
    .trimEnd(),
  tail: `${lines[wanted - 1].split('\n')[0].trimEnd()}...`,
  isLonger: true,
});

/** Truncates a text by its measured lines; null when it fits. */
export function readTail(lines: string[], wanted: number): CutText | null {
  if (lines.length < wanted) return null;
  return isAndroid ? readAllLines(lines, wanted) : readDrawnLines(lines, wanted);
}

/** Whether a text is too short to reach that many lines, so that it needs no measuring. */
export function isSurelyShorter(text: string, lines: number, lettersPerLine: number) {
  const taken = text
    .split('\n')
    .map((part) => Math.max(1, Math.ceil(part.length / lettersPerLine)))
    .reduce((sum, count) => sum + count, 0);
  return taken < lines;
}
