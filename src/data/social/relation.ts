import type { SocialRelation } from '@/core/records/social';

/** How the caller and another player follow each other. */
export const RqSocialRelation = {
  NONE: '0',
  I_LIKED_HIM: '1',
  HE_LIKE_ME: '2',
  BOTH: '3',
} as const satisfies Record<string, SocialRelation>;
