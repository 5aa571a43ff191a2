import { getRandomBytes } from 'expo-crypto';
import { settleLoginToken } from '@/core/loginTokenStore';
import { getStorageStringItem, setStorageItem } from '@/core/storage';
import { STORAGE_KEY_CLIENTSN } from '@/core/storageKeys';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

/** Makes the client serial at the first start of an install. The first login waits for it. */
export async function ensureClientSerial() {
  // A token that a former install left behind is recognised by the missing serial.
  await settleLoginToken().catch(() => {});
  if (await getStorageStringItem(STORAGE_KEY_CLIENTSN)) return;
  const serial = Array.from(getRandomBytes(21), (byte) => LETTERS[byte % LETTERS.length]).join('');
  await setStorageItem(STORAGE_KEY_CLIENTSN, serial);
}
