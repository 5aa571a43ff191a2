import { getStorageItem, readStorage, setStorageItem } from '@/core/storage';

const toIds = (stored: unknown) => (Array.isArray(stored) ? stored.map(String) : []);

/** Reads a list of ids that the player no longer wants to see; an unreadable one counts as empty. */
export const readIdList = async (key: string) => toIds(await getStorageItem<unknown>(key));

export async function addToIdList(key: string, id: string): Promise<void> {
  try {
    await readStorage(key);
  } catch {
    // Writing now would lose the ids that can't be read at the moment.
    return;
  }
  const ids = await readIdList(key);
  if (!ids.includes(id)) await setStorageItem(key, [...ids, id]);
}
