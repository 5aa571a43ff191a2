/** How the caller and another player follow each other. */
export const RqSocialRelation = {
  NONE: '0',
  I_LIKED_HIM: '1',
  HE_LIKE_ME: '2',
  BOTH: '3',
} as const;
export type RqSocialRelation = (typeof RqSocialRelation)[keyof typeof RqSocialRelation];
