import { getActiveAccount } from '@/core/activeLogin';
import { getSession } from '@/data/account/sessionState';
import { getInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

/** Whether screens unmount because a login changes, and not because the player leaves them. */
export const isLoginChanging = () =>
  !getInitialized(store.getState()) || getSession().status === 'starting';

let work = new Map<string, string>();

/** What a login interrupted at the given place: a form's text, say. A guest's belongs to whoever logs in next. */
export function openInterruptedWork(place: string) {
  const kept = work;
  const [own, guests] = [getActiveAccount(), ''].map((author) => `${author} ${place}`);
  return {
    // An account that opened the place has dropped the guest's, so one that is there is newer.
    text: kept.get(guests) ?? kept.get(own),
    keep: (text: string) => void kept.set(own, text),
    drop: () => [own, guests].forEach((key) => kept.delete(key)),
  };
}

/** Replaces the map: the former account's screens may unmount later, and then write to the old one. */
export function dropInterruptedWork(): void {
  work = new Map();
}
