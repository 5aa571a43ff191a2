import { getRandomBytes } from 'expo-crypto';
import { settleLoginToken } from '@/core/loginTokenStore';
import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { STORAGE_KEY_CLIENTSN } from '@/core/storageKeys';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

let ready: Promise<void> | undefined;

/** Makes the client serial at the first start of an install. The first login waits for it. */
export function ensureClientSerial() {
  ready ??= makeClientSerial();
  return ready;
}

async function makeClientSerial() {
  // A token that a former install left behind is recognised by the missing serial.
  await settleLoginToken().catch(() => {});
  if (await getStorageStringItem(STORAGE_KEY_CLIENTSN)) return;
  const serial = Array.from(getRandomBytes(21), (byte) => LETTERS[byte % LETTERS.length]).join('');
  await setStorageItem(STORAGE_KEY_CLIENTSN, serial);
}
