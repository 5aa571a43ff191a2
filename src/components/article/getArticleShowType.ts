import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';

/** How an article's card is laid out. */
export enum ArticleShowType {
  TEXT = 0,
  SINGLE_IMAGE = 1,
  MULTI_IMAGE = 2,
  LARGE_IMAGE = 3,
}

/** An article may come without any list of media. */
export function getArticleShowType({
  media_type,
  media_url,
}: Pick<TimelineItem, 'media_type'> & Partial<Pick<TimelineItem, 'media_url'>>): ArticleShowType {
  const count = media_url?.length;
  if (count && media_type === MEDIA_TYPE.VIDEO) return ArticleShowType.LARGE_IMAGE;
  if (count === 0) return ArticleShowType.TEXT;
  return count && count > 1 ? ArticleShowType.MULTI_IMAGE : ArticleShowType.SINGLE_IMAGE;
}
