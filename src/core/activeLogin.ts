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

let account = '';

/** The account whose screens are shown; empty for a guest. */
export function setActiveAccount(appuid: string): void {
  account = appuid;
}

export const getActiveAccount = () => account;

/** Ends whatever an account had under way when another one took over. Its message is not for players. */
export class AccountChanged extends Error {
  name = 'AccountChanged';
}

/** For `catch`: lets a failure pass as an answer, unless the account has changed. */
export const insteadOfFailure =
  <Reply>(reply: Reply) =>
  (error: unknown): Reply => {
    if (error instanceof AccountChanged) throw error;
    return reply;
  };

/**
 * Runs a request of the active account, or lets it choose a file. Once another account is active it throws, whatever
 * the outcome: a late reply has no effect, and the action that waited for it ends. `check` does the same before the
 * request is sent.
 */
export async function asActiveAccount<Reply>(
  request: (check: () => void) => Promise<Reply>,
): Promise<Reply> {
  const sender = account;
  const check = () => {
    if (sender && sender !== account) throw new AccountChanged('The sender has logged out');
  };
  try {
    return await request(check);
  } finally {
    check();
  }
}
