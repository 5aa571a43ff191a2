import dayjs from 'dayjs';

import type { AppActivity } from '@/core/records/welfare';
import { getStorageItem, setStorageItem } from '@/core/storage';
import { ACT_RED_DOT_KEY } from '@/core/storageKeys';

/** Which activities the player has opened: on which day, or at all. */
export interface ActRedDotRecord {
  day?: Record<string, string>;
  once?: Record<string, true>;
}

const today = () => dayjs().format('YYYY-MM-DD');

export function isNewActivity(
  { id, redRule }: AppActivity,
  record?: ActRedDotRecord,
  date = today(),
): boolean {
  if (redRule === 'day') return record?.day?.[id] !== date;
  if (redRule === 'once') return !record?.once?.[id];
  return false;
}

export const readActRedDots = () => getStorageItem<ActRedDotRecord>(ACT_RED_DOT_KEY);

/** Records that the player opened an activity; false when there was nothing to record. */
export async function markActivitySeen(activity: AppActivity): Promise<boolean> {
  const record = (await readActRedDots()) ?? {};
  const { id, redRule } = activity;
  if (!id || !isNewActivity(activity, record)) return false;
  const entry =
    redRule === 'once'
      ? { once: { ...record.once, [id]: true } }
      : { day: { ...record.day, [id]: today() } };
  await setStorageItem(ACT_RED_DOT_KEY, { ...record, ...entry });
  return true;
}
