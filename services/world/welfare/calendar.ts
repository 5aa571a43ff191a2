import dayjs, { type Dayjs } from 'dayjs';

export const dateText = (day: Dayjs) => day.format('YYYY-MM-DD');

/** 0 for Monday to 6 for Sunday. */
export const weekday = (day: Dayjs) => (day.day() + 6) % 7;

const mondayOf = (day: Dayjs) => day.subtract(weekday(day), 'day');

/** The date of this week's Monday, which names the week. */
export const thisWeek = () => dateText(mondayOf(dayjs()));

/** The whole weeks that cover a month (1 to 12). */
export function monthGrid(year: number, month: number): Dayjs[] {
  const first = dayjs(new Date(year, month - 1, 1));
  const length = Math.ceil((weekday(first) + first.daysInMonth()) / 7) * 7;
  return Array.from({ length }, (_, i) => mondayOf(first).add(i, 'day'));
}

export const dayKey = (date: string) => `day/${date}`;
