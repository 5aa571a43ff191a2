import { CryptoDigestAlgorithm, digestStringAsync, getRandomBytes } from 'expo-crypto';

import { readStorage, removeStorageItem, writeStorage } from '@/core/storage';
import { STORAGE_KEY_JUNIOR_PROTECT_PASSWORD as KEY } from '@/core/storageKeys';

// The guardian's PIN is stored as "salt:hash". Every function here rejects when the storage fails.

const SALT_BYTES = 16;

const seal = async (salt: string, pin: string) =>
  `${salt}:${await digestStringAsync(CryptoDigestAlgorithm.SHA256, salt + pin)}`;

export async function storePin(pin: string): Promise<void> {
  const bytes = Array.from(getRandomBytes(SALT_BYTES));
  const salt = bytes.map((byte) => byte.toString(16).padStart(2, '0')).join('');
  await writeStorage(KEY, await seal(salt, pin));
}

/** Removes the stored PIN if `pin` is the right one, and says whether it was. */
export async function removePin(pin: string): Promise<boolean> {
  const stored = await readStorage(KEY);
  if (!stored || stored !== (await seal(stored.split(':')[0], pin))) return false;
  await removeStorageItem(KEY);
  return true;
}
