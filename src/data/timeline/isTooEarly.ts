import { getStorageStringItem } from '@/core/storage';

/** Between two posts, or two builds, of a player. */
const PAUSE_MS = 10_000;

/** Whether the last publication, whose time is stored under `key`, is too recent for another. */
export async function isTooEarly(key: string) {
  const last = await getStorageStringItem(key);
  // The phone's clock may have been set back since.
  return !!last && Math.abs(Date.now() - parseInt(last, 10)) < PAUSE_MS;
}
