import dayjs from 'dayjs';

import type { World } from '../types';

// The game's clock stops when the world starts, so that its records agree for as long as it runs.
// Days are counted backwards: 0 is today, 1 yesterday.

export const dayOf = (world: World, daysAgo: number) =>
  dayjs(world.startedAt).startOf('day').subtract(daysAgo, 'day');

export const nowInSeconds = (world: World) => Math.floor(world.startedAt / 1000);

const HOUR = 3600;

/** Unix seconds at `part` (0 to 1) of a day's playing hours; today's end shortly before now. */
export function playTime(world: World, daysAgo: number, part: number): number {
  const midnight = dayOf(world, daysAgo).unix();
  const elapsed = nowInSeconds(world) - midnight;
  const end = daysAgo ? 23 * HOUR : Math.max(elapsed - HOUR / 3, elapsed / 2);
  const start = Math.max(0, end - 10 * HOUR);
  return midnight + Math.floor(start + (end - start) * part);
}

/** Days counted backwards, both ends included. */
export interface Period {
  newest: number;
  oldest: number;
}

export const singleDay = (daysAgo: number): Period => ({ newest: daysAgo, oldest: daysAgo });
export const TODAY = singleDay(0);

/** A week is the seven days up to today, which gives a Monday a full report too. */
export const week = (weeksAgo: number): Period => ({
  newest: weeksAgo * 7,
  oldest: weeksAgo * 7 + 6,
});

export function month(world: World, monthsAgo: number): Period {
  const today = dayOf(world, 0);
  const first = today.startOf('month').subtract(monthsAgo, 'month');
  const oldest = today.diff(first, 'day');
  return { oldest, newest: Math.max(0, oldest - first.daysInMonth() + 1) };
}

export const within = <Row extends { daysAgo: number }>(rows: Row[], period: Period) =>
  rows.filter(({ daysAgo }) => daysAgo >= period.newest && daysAgo <= period.oldest);
