import type { GemConfigItem } from '@/core/records/encyclopedia';

export const FIVE_STAR_CLASS = 3;

export const starClassOf = (gem: GemConfigItem) => Number(gem.startLimit) || 0;

/** How many stars a gem shows; at least one. */
export function starCountOf(gem: GemConfigItem) {
  const starClass = starClassOf(gem);
  return starClass === FIVE_STAR_CLASS ? 5 : Math.max(starClass, 1);
}
