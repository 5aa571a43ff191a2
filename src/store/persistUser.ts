import type { Store } from '@reduxjs/toolkit';

import { getStorageItem, setStorageItem } from '@/core/storage';
import { STORE_KEY } from '@/core/storageKeys';

import { restoreUser, type UserState } from './slices/user';

/** The stored slice, or nothing when it is missing or damaged. */
async function readUser(): Promise<UserState | undefined> {
  const user = (await getStorageItem<{ user?: Partial<UserState> }>(STORE_KEY))?.user;
  if (!Array.isArray(user?.avatars)) return undefined;
  return {
    avatars: user.avatars,
    avatarError: user.avatarError ?? null,
    userInfo: user.userInfo ?? null,
  };
}

/** Restores the `user` slice of the last run, then persists every change. */
export function persistUser(store: Store<{ user: UserState }>) {
  let stored = store.getState().user;
  let isRestored = false;
  let writing = false;

  async function write() {
    if (writing || !isRestored) return;
    writing = true;
    while (stored !== store.getState().user) {
      stored = store.getState().user;
      await setStorageItem(STORE_KEY, { user: stored });
    }
    writing = false;
  }

  async function restore() {
    const user = await readUser();
    // A login that finished before the storage read takes precedence.
    if (user && store.getState().user === stored) {
      store.dispatch(restoreUser(user));
      stored = store.getState().user;
    }
    isRestored = true;
    void write();
  }

  store.subscribe(() => void write());
  return { restored: restore(), isRestored: () => isRestored };
}
