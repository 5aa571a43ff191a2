import { queryClient } from '@/core/queries';
import type { SocialRelation, SocialUser } from '@/core/records/social';
import { RqSocialRelation } from '@/data/social/relation';
import type { UserReply } from '@/data/social/replies';
import { userKey } from '@/data/social/userQueries';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

const { NONE, I_LIKED_HIM, HE_LIKE_ME, BOTH } = RqSocialRelation;

/** Whom the player followed or unfollowed since the posts were loaded, per account. */
const changes = new Map<string, boolean>();

const ownId = () => String(getAppUid(store.getState()));
const keyOf = (aid: string) => `${ownId()} ${aid}`;

function withFollow(relation: SocialRelation, followed: boolean) {
  if (relation === HE_LIKE_ME || relation === BOTH) return followed ? BOTH : HE_LIKE_ME;
  return followed ? I_LIKED_HIM : NONE;
}

/** Records a follow or an unfollow, which also changes the counts of both players. */
export function setFollowed(aid: string, followed: boolean): void {
  changes.set(keyOf(aid), followed);
  queryClient.setQueryData<UserReply>(userKey(aid), (reply) => {
    const user = reply?.data;
    const relation = withFollow(user?.relation ?? NONE, followed);
    return user ? { ...reply, data: { ...user, relation } } : reply;
  });
  for (const id of [aid, ownId()]) void queryClient.invalidateQueries({ queryKey: userKey(id) });
}

const isFollowed = (user?: SocialUser) =>
  !!user && (changes.get(keyOf(user.aid)) ?? !!user.followed);

/** For the follow button beside an author; posts don't say whether the author follows back. */
export const relationToAuthor = (user?: SocialUser) => (isFollowed(user) ? I_LIKED_HIM : NONE);

/** The relation that a list loaded with a player, brought up to date with what was pressed since. */
export function currentRelation({ aid, runtime_kv }: SocialUser) {
  const loaded = runtime_kv?.rqsocial_relation ?? NONE;
  const followed = changes.get(keyOf(aid));
  return followed === undefined ? loaded : withFollow(loaded, followed);
}
