import type { SocialUser } from '@/core/records/social';
import { RqSocialRelation } from '@/data/social/relation';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

/** Whom the player followed or left since the loaded posts were written; each account has its own. */
const changes = new Map<string, boolean>();

const keyOf = (aid: string) => `${getAppUid(store.getState())} ${aid}`;

export const setFollowed = (aid: string, followed: boolean) => changes.set(keyOf(aid), followed);

const isFollowed = (user?: SocialUser) =>
  !!user && (changes.get(keyOf(user.aid)) ?? !!user.followed);

/** For the follow button beside an author; posts don't say whether he follows, too. */
export const relationToAuthor = (user?: SocialUser) =>
  isFollowed(user) ? RqSocialRelation.I_LIKED_HIM : RqSocialRelation.NONE;
