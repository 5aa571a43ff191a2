import { Avatar } from '@/components/user/Avatar';
import { defaultHeaderUrl } from '@/core/defaults';
import { safeJSONParse } from '@/core/json';
import type { SocialUser, SocialUserExtra } from '@/core/records/social';

/** What a player wears in the community, and the level of their role. */
export const readUserExtra = (user?: SocialUser) =>
  user?.extra ? safeJSONParse<SocialUserExtra | null>(user.extra) : null;

interface SocialAvatarProps {
  user?: SocialUser;
  size: number;
  onPress?: () => void;
}

/** A player of the social service, in their own frame and with their badge. */
export function SocialAvatar({ user, size, onPress }: SocialAvatarProps) {
  const frame = readUserExtra(user)?.headPhotoFrame?.itempic;
  return (
    <Avatar
      size={size}
      source={{ uri: user?.icon || defaultHeaderUrl }}
      headerFrame={frame ? { uri: frame } : undefined}
      userConfigServer={user?.config_server}
      name={user?.name}
      onPress={onPress}
    />
  );
}
