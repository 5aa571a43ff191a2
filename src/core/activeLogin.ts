import { readStorage } from '@/core/storage';
import type { STORAGE_KEY_APP_UID, STORAGE_KEY_TOKEN } from '@/core/storageKeys';

let isGuest = false;

/** A guest may stand in for an account whose login stays stored for the next start. */
export function setActingAsGuest(value: boolean): void {
  isGuest = value;
}

/** The token or user id that the app acts with: empty for a guest, whatever is stored. */
export async function readActiveLogin(key: typeof STORAGE_KEY_TOKEN | typeof STORAGE_KEY_APP_UID) {
  return isGuest ? '' : ((await readStorage(key)) ?? '');
}
