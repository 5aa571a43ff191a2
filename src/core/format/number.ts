const WAN = 1e4;
const YI = 1e8;
const ZHAO = 1e12;

/** Large numbers with a Chinese unit: 23456 gives "2.3万". */
export function numFormat(value: number) {
  if (value >= ZHAO) return `${(value / ZHAO).toFixed(1)}兆`;
  if (value >= YI) return `${(value / YI).toFixed(1)}亿`;
  if (value > WAN) return `${(value / WAN).toFixed(1)}万`;
  return String(value);
}

const UNITS = ['', 'K', 'M', 'B', 'T'];

/** Compact count with at most two decimals: 1234 gives "1.23K". */
export function thousandsCounter(value: number | string) {
  let count = Number(value);
  if (!Number.isFinite(count)) return '0';
  let unit = 0;
  // 999.995 and above would be written as "1000".
  while (Math.abs(count) >= (unit ? 999.995 : 1000) && unit < UNITS.length - 1) {
    count /= 1000;
    unit += 1;
  }
  return `${Number(count.toFixed(2))}${UNITS[unit]}`;
}
