import { ws } from '@/core/scale';

import type { LineChartData } from './series';

export interface ChartPoint {
  label: string;
  value: number;
  x: number;
  y: number;
}

const DIGIT_WIDTH = ws(5.8);
/** Dates closer than this would touch. */
const LABEL_WIDTH = ws(31);

/** Where the grid lines, points and labels of a series are on a surface of that size. */
export function layoutChart(data: LineChartData, width: number, height: number) {
  const values = data.map(({ value }) => value);
  let [low, high] = values.length ? [Math.min(...values), Math.max(...values)] : [0, 0];
  // A level series has no range of its own.
  if (low === high) {
    low = Math.max(0, low - 1);
    high = low + 2;
  }

  // Below the lowest point there is room for its tooltip.
  const [top, bottom] = [ws(16), height - ws(52)];
  const yOf = (value: number) => bottom - ((value - low) / (high - low)) * (bottom - top);
  const gridLines = [high, (low + high) / 2, low].map((value) => ({
    y: yOf(value),
    text: String(Number(value.toFixed(1))),
  }));

  const axisTextX = ws(data.length < 5 ? 30 : 15);
  const longest = Math.max(...gridLines.map(({ text }) => text.length));
  const left = axisTextX + Math.max(longest, 4) * DIGIT_WIDTH + ws(6);
  const count = Math.max(data.length, 1);
  // The last date is centred below its point, and needs its width too.
  const step = Math.min((width - left) / count, (width - left - LABEL_WIDTH / 2) / (count - 0.5));
  const points: ChartPoint[] = data.map((entry, index) => ({
    ...entry,
    x: left + (index + 0.5) * step,
    y: yOf(entry.value),
  }));
  const every = Math.ceil(LABEL_WIDTH / step);
  const labelled = points.filter((_, index) => (points.length - 1 - index) % every === 0);

  return { points, labelled, gridLines, axisTextX, left, top, bottom, step };
}
