import { getActiveAccount } from '@/core/activeLogin';
import { getSession } from '@/data/account/sessionState';
import { getInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

/** Whether screens unmount because a login changes, and not because the player leaves them. */
export const isLoginChanging = () =>
  !getInitialized(store.getState()) || getSession().status === 'starting';

let texts = new Map<string, string>();

/** The text that a login interrupted in the given form. A guest's belongs to whoever logs in next. */
export function openInterruptedText(form: string) {
  const kept = texts;
  const [own, guests] = [getActiveAccount(), ''].map((author) => `${author} ${form}`);
  return {
    text: kept.get(own) ?? kept.get(guests),
    keep: (text: string) => void kept.set(own, text),
    drop: () => [own, guests].forEach((key) => kept.delete(key)),
  };
}

/** Replaces the map: the former account's screens may unmount later, and then write to the old one. */
export function dropInterruptedTexts(): void {
  texts = new Map();
}
