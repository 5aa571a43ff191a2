export enum ArticleType {
  TEXT_IMAGE = 1,
  IMAGES = 2,
  VIDEO = 3,
}

/** What the attachments of a post are. */
export enum MEDIA_TYPE {
  UNKNOWN = 0,
  /** No attachments. */
  WORD = 1,
  PICTURE = 2,
  VIDEO = 3,
}

export enum TOPIC_TYPE {
  user = 0,
  global_msg = 1,
  global_yesno = 2,
  global_abcd = 3,
}

/** Category of a timeline item, as the social service and the reports carry it. */
export const CATEGORY = {
  NEWS: 'community',
  BD: 'build',
  ARTICLE: 'information',
  BDRANK: 'bdrank',
  GAMESPECIAL: 'gamespecial',
} as const;
export type CATEGORY = (typeof CATEGORY)[keyof typeof CATEGORY];

export const SORT_TABS = ['最新', '最热'];

export enum SORT_TABS_INDEX {
  LASTEST = 0,
  HOT = 1,
}
