import { STORAGE_KEY_CLIENTSN, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { secureStore } from '@/platform/secureStore';

async function settle() {
  // The phone's secure store outlives the app: without a client serial the token is a former install's.
  if (!(await keyValueStorage.getItem(STORAGE_KEY_CLIENTSN))) {
    await secureStore.removeItem(STORAGE_KEY_TOKEN);
    await keyValueStorage.removeItem(STORAGE_KEY_TOKEN);
    return;
  }
  if (secureStore === keyValueStorage) return;
  // Earlier versions kept the token in plain storage.
  const plain = await keyValueStorage.getItem(STORAGE_KEY_TOKEN);
  if (!plain) return;
  await secureStore.setItem(STORAGE_KEY_TOKEN, plain);
  await keyValueStorage.removeItem(STORAGE_KEY_TOKEN);
}

let settled: Promise<void> | undefined;

/** Migrates an older version's token, once per run and before any read or write. */
export function settleLoginToken() {
  settled ??= settle().catch((error: unknown) => {
    settled = undefined;
    throw error;
  });
  return settled;
}
