import type { SocialUser } from '@/core/records/social';
import { RqSocialRelation } from '@/data/social/relation';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

/** Whom the player followed or unfollowed since the posts were loaded, per account. */
const changes = new Map<string, boolean>();

const keyOf = (aid: string) => `${getAppUid(store.getState())} ${aid}`;

export const setFollowed = (aid: string, followed: boolean) => changes.set(keyOf(aid), followed);

const isFollowed = (user?: SocialUser) =>
  !!user && (changes.get(keyOf(user.aid)) ?? !!user.followed);

/** For the follow button beside an author; posts don't say whether the author follows back. */
export const relationToAuthor = (user?: SocialUser) =>
  isFollowed(user) ? RqSocialRelation.I_LIKED_HIM : RqSocialRelation.NONE;

/** The relation that a list loaded with a player, brought up to date with what was pressed since. */
export function currentRelation({ aid, runtime_kv }: SocialUser) {
  const { NONE, I_LIKED_HIM, HE_LIKE_ME, BOTH } = RqSocialRelation;
  const loaded = runtime_kv?.rqsocial_relation ?? NONE;
  const followed = changes.get(keyOf(aid));
  if (followed === undefined) return loaded;
  if (loaded === HE_LIKE_ME || loaded === BOTH) return followed ? BOTH : HE_LIKE_ME;
  return followed ? I_LIKED_HIM : NONE;
}
