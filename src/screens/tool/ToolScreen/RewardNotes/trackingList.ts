import type { PlayTypeSetting } from '@/core/records/welfare';

const PERIODS = ['day', 'week', 'month'];

export const trackedOf = (list: PlayTypeSetting[]) => list.filter(({ enable }) => enable);

export const untrackedOf = (list: PlayTypeSetting[]) =>
  list
    .filter(({ enable }) => !enable)
    .sort((a, b) => PERIODS.indexOf(a.metric) - PERIODS.indexOf(b.metric));

/** The item keeps its place in the list. */
export const setTracked = (list: PlayTypeSetting[], key: string, enable: boolean) =>
  list.map((item) => (item.key === key ? { ...item, enable } : item));

export const reorder = (list: PlayTypeSetting[], tracked: PlayTypeSetting[]) => [
  ...tracked,
  ...list.filter(({ enable }) => !enable),
];
