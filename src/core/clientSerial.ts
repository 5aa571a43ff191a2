import { getRandomBytes } from 'expo-crypto';

import { log } from '@/core/log';
import { settleLoginToken } from '@/core/loginTokenStore';
import { readStorage, writeStorage } from '@/core/storage';
import { STORAGE_KEY_CLIENTSN } from '@/core/storageKeys';

const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_-';

let ready: Promise<void> | undefined;

/** Creates the client serial on the first launch of an install. The first login waits for it. */
export function ensureClientSerial() {
  ready ??= makeClientSerial();
  return ready;
}

async function makeClientSerial() {
  try {
    // A token that a former install left behind is recognised by the missing serial.
    await settleLoginToken().catch(log.error);
    if (await readStorage(STORAGE_KEY_CLIENTSN)) return;
    const letters = Array.from(getRandomBytes(21), (byte) => LETTERS[byte % LETTERS.length]);
    await writeStorage(STORAGE_KEY_CLIENTSN, letters.join(''));
  } catch (error) {
    // A serial that can't be read just now is not replaced.
    log.error('client serial', error);
  }
}
