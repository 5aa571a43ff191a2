import dayjs from 'dayjs';

import type { GemDropPeriod, GemDropSeries } from '@/core/records/reports';

export enum Dimension {
  Day = 'days',
  Week = 'weeks',
  Month = 'months',
}

/** One entry for each point, from left to right. */
export type LineChartData = { label: string; value: number }[];

type Periods = readonly GemDropPeriod[] | null | undefined;

export const formatDay = (seconds: number | undefined, format: string) =>
  dayjs.unix(seconds ?? 0).format(format);

export const oldestFirst = (periods: Periods) =>
  [...(periods ?? [])].sort((a, b) => (a.start ?? 0) - (b.start ?? 0));

export const toChartData = (periods: Periods, labelOf: (period: GemDropPeriod) => string) =>
  oldestFirst(periods).map((period) => ({ label: labelOf(period), value: period.num ?? 0 }));

const DROP_LABELS: Record<Dimension, (period: GemDropPeriod) => string> = {
  days: ({ end }) => formatDay(end, 'M/D'),
  weeks: ({ start }) => formatDay(start, 'M/D'),
  months: ({ end }) => formatDay(end, 'M月'),
};

export const dropChartData = (series: GemDropSeries | null | undefined, dimension: Dimension) =>
  toChartData(series?.[dimension], DROP_LABELS[dimension]);

/** The change from the point before `index` to the one at it. */
export function periodCompare(
  data: LineChartData,
  index: number,
): { compareStr: string; direction?: 'up' | 'down' } {
  const [before, chosen] = [data[index - 1], data[index]];
  if (!before || !chosen || before.value <= 0) return { compareStr: '-' };
  const change = ((chosen.value - before.value) / before.value) * 100;
  const compareStr = `${change.toFixed(0)}%`;
  return change ? { compareStr, direction: change > 0 ? 'up' : 'down' } : { compareStr };
}
