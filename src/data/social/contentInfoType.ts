/** The kinds of the `contentInfo` entries that builds and articles carry. */
export const IContentInfoType = {
  TITLE: 'title',
  TOPIC: 'topic',
  TEXT: 'text',
  USER: 'user',
} as const;
export type IContentInfoType = (typeof IContentInfoType)[keyof typeof IContentInfoType];
