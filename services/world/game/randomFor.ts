import { Random } from '../random';

/**
 * A generator that depends only on its keys. Game data is derived on first use, so it can't draw
 * from the world's generator: the order of requests would change it.
 */
export function randomFor(...keys: (string | number)[]): Random {
  let hash = 0x811c9dc5;
  for (const char of keys.join('/')) hash = Math.imul(hash ^ char.charCodeAt(0), 0x01000193);
  return new Random(hash);
}

/** Like `pick`, but the start of the list is more popular than its end. */
export const pickPopular = <T>(random: Random, list: readonly T[]): T =>
  list[Math.floor(random.next() ** 1.6 * list.length)];
