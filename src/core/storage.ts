import { safeJSONParse } from '@/core/json';
import { settleLoginToken } from '@/core/loginTokenStore';
import { STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStore } from '@/platform/secureStore';

async function storeOf(key: string) {
  if (key !== STORAGE_KEY_TOKEN) return keyValueStorage;
  await settleLoginToken();
  return secureStore;
}

/** The stored text, or null. Storage errors are thrown. */
export async function readStorage(key: string) {
  return (await storeOf(key)).getItem(key);
}

/** For a value that must not get lost unnoticed: storage errors are thrown. */
export async function writeStorage(key: string, text: string) {
  await (await storeOf(key)).setItem(key, text);
}

/** The stored text; nothing for an absent key and for one that can't be read. */
export async function getStorageStringItem(key: string): Promise<string | undefined> {
  try {
    return (await readStorage(key)) ?? undefined;
  } catch {
    return undefined;
  }
}

/** The stored JSON value. Secrets and plain texts are read with `getStorageStringItem`. */
export async function getStorageItem<Value = any>(
  key: string,
  parse = true,
): Promise<Value | undefined> {
  const text = await getStorageStringItem(key);
  return parse && text ? safeJSONParse<Value>(text) : (text as Value | undefined);
}

/** Stores an object as JSON and anything else as its text. A failed write is silent. */
export async function setStorageItem(key: string, value: unknown) {
  try {
    await writeStorage(key, typeof value === 'object' ? JSON.stringify(value) : String(value));
  } catch {
    // The next read sees the old value.
  }
}

/** Storage errors are thrown. */
export async function removeStorageItem(key: string) {
  await (await storeOf(key)).removeItem(key);
}
