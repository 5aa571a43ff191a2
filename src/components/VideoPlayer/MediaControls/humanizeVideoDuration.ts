const twoDigits = (value: number) => String(value).padStart(2, '0');

/** "03:07", or "01:03:07" from an hour on; hours count within one day. */
export function humanizeVideoDuration(seconds: number): string {
  const whole = Math.trunc(seconds);
  const parts = [Math.trunc(whole / 60) % 60, whole % 60];
  if (whole >= 3600) parts.unshift(Math.trunc(whole / 3600) % 24);
  return parts.map(twoDigits).join(':');
}
