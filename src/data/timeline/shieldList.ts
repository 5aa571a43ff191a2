import { getStorageItem, setStorageItem } from '@/core/storage';

/** Reads a list of ids that the player no longer wants to see; an unreadable one counts as empty. */
export async function readIdList(key: string): Promise<string[]> {
  const ids = await getStorageItem<unknown>(key);
  return Array.isArray(ids) ? ids.map(String) : [];
}

export async function addToIdList(key: string, id: string): Promise<void> {
  const ids = await readIdList(key);
  if (!ids.includes(id)) await setStorageItem(key, [...ids, id]);
}
