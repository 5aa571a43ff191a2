/** The events that a post can be written for, as the server names them. */
export const ActType = {
  INVITE: '3',
  SEASONAL_PATCH_YURE: '4',
  DOUBLE_66: '5',
  NEW_SERVER_ORDER: '10',
} as const;
export type ActType = (typeof ActType)[keyof typeof ActType];

/** Shared configuration of the recruitment event. */
export const ZYZM_CONFIG_KEY = 'game_special_topic_zyzm';
