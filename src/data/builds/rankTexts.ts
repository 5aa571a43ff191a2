import { PlayType } from '@/core/enums/buildRank';

/** The rankings are recomputed four times a day. */
const UPDATE_HOURS = [0, 6, 12, 18, 24];

/** Time since the last update: minutes in the first hour, then whole hours. */
export function getLastUpdateTime() {
  const now = new Date();
  const hour = now.getHours();
  const last = UPDATE_HOURS.findLast((update) => update <= hour)!;
  return hour === last ? `${now.getMinutes()}分钟` : `${hour - last}小时`;
}

/** Time until the next update: minutes in the last hour, whole hours before. */
export function getNextUpdateTime() {
  const now = new Date();
  const distance = UPDATE_HOURS.find((update) => update > now.getHours())! - now.getHours();
  return distance === 1 ? `${60 - now.getMinutes()}分钟` : `${distance}小时`;
}

/** Hundredths of a percent, as text, with one decimal rounded down. */
export function transformToPercent(share: string) {
  if (share === '10000') return '100%';
  const value = Number(share);
  return `${Math.trunc(value / 100)}.${Math.trunc(value / 10) % 10}%`;
}

const EXTRA_TEXTS: Partial<Record<PlayType, string>> = {
  [PlayType.FUBEN]: 'PVE',
  [PlayType.ZANTHEMIJING]: 'PVE',
  [PlayType.TIAOZHANMIJING]: 'PVE',
  [PlayType.MOSHEN]: 'PVE',
  [PlayType.SHENGJIZHANGE]: 'PVP',
  [PlayType.GONGHUIZHAN]: 'PVP',
};

export const playTypeToExtraText = (playType: PlayType) => EXTRA_TEXTS[playType] ?? '';
