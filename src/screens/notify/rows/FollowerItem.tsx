import { memo } from 'react';

import { FollowRow } from '@/components/user/FollowRow';
import type { SocialUser } from '@/core/records/social';
import { useOtherProfile } from '@/data/account/profile';
import { useGetUser } from '@/data/social/userQueries';

/** A new follower. The follow button and the link wait for the profile. */
export const FollowerItem = memo(function FollowerItem({ user }: { user: SocialUser }) {
  const { data: profile } = useOtherProfile(user.aid ?? '');
  const aid = profile ? String(profile.appuid) : '';
  const { relation } = useGetUser(aid);
  return (
    <FollowRow
      aid={aid}
      name={profile?.nickname}
      icon={profile?.headurl}
      intro={profile?.signature}
      relation={relation}
    />
  );
});
