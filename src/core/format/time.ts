import dayjs from 'dayjs';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

export const twoDigits = (value: number) => String(value).padStart(2, '0');

function distanceText(distance: number) {
  const minutes = Math.round(distance / MINUTE);
  if (minutes <= 1) return '刚刚';
  if (minutes < 60) return `${minutes} 分钟前`;
  const hours = Math.round(distance / HOUR);
  if (hours < 24) return `${hours} 小时前`;
  return `${Math.round(distance / DAY)} 天前`;
}

/** Relative Chinese text for a time; the local date once it is more than three days old. */
export function timeAgo(time: number | string | Date) {
  const then = dayjs(time);
  const distance = Date.now() - then.valueOf();
  if (!then.isValid() || Math.trunc(distance / DAY) > 3) return then.format('YYYY-MM-DD');
  return distanceText(Math.abs(distance));
}

export const getWeek = (date: Date) => `周${'日一二三四五六'[date.getDay()]}`;

/** Seconds as "mm:ss" within the hour. */
export function secondFormat(seconds: number) {
  const whole = Math.floor(seconds);
  return `${twoDigits(Math.floor(whole / 60) % 60)}:${twoDigits(whole % 60)}`;
}

/** Seconds as "hh:mm", the hours not limited to a day. */
export function minuteFormat(seconds: number) {
  const minutes = Math.floor(seconds / 60);
  return `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(minutes % 60)}`;
}

/** Whole days from now until a time (a number is in milliseconds), cut toward zero. 0 for what is no time. */
export const daysUntil = (time: number | string | Date) =>
  Math.trunc((dayjs(time).valueOf() - Date.now()) / DAY) || 0;
