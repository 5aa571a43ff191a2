import { secondFormat, twoDigits } from '@/core/format/time';

const HOUR = 3600;

/** "03:07", or "01:03:07" from an hour on; hours count within one day. */
export function humanizeVideoDuration(seconds: number): string {
  const hours = seconds >= HOUR ? `${twoDigits(Math.trunc(seconds / HOUR) % 24)}:` : '';
  return hours + secondFormat(seconds);
}
