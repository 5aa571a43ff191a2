import type { SocialUser } from '@/core/records/social';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

/** Whom the player followed or left since the loaded posts were written; each account has its own. */
const changes = new Map<string, boolean>();

const keyOf = (aid: string) => `${getAppUid(store.getState())} ${aid}`;

export const setFollowed = (aid: string, followed: boolean) => changes.set(keyOf(aid), followed);

export const isFollowed = (user?: SocialUser) =>
  !!user && (changes.get(keyOf(user.aid)) ?? !!user.followed);
