import type { SocialUser } from '@/core/records/social';

const NAMELESS = '无名用户';

/** An absent user has no name; an empty one is left to the component. */
export const nameOf = (user?: SocialUser | null) => user?.name ?? NAMELESS;

/** A user of the social service as the author line takes it. */
export const authorProps = (user?: SocialUser | null) => ({
  authorName: nameOf(user),
  authorId: String(user?.aid ?? ''),
  avatar: user?.icon,
  extra: user?.extra,
  userConfigServer: user?.config_server,
});
