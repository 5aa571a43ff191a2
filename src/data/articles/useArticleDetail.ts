import { CATEGORY } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { getStorageItem } from '@/core/storage';
import { REVIEW_ARTICLE_KEY } from '@/core/storageKeys';
import { postKey } from '@/data/timeline/patch';
import { fetchViewedPost, useOpenPost } from '@/data/timeline/useOpenPost';
import { useAppSelector } from '@/store/hooks';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

/** The servers don't hand out an article under review: the list that opens it stores a copy. */
const readReviewCopy = async (id: string) =>
  ({
    ...(await getStorageItem<Partial<TimelineItem>>(REVIEW_ARTICLE_KEY)),
    message_id: id,
  }) as TimelineItem;

/** The article of a detail screen. One that was read before shows at once, and stays if fetching it again fails. */
export function useArticleDetail(id: string, needReview = false) {
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const { post, status, reload } = useOpenPost(
    id,
    () => (needReview ? readReviewCopy(id) : fetchViewedPost(id, CATEGORY.ARTICLE)),
    { isQuiet: true, queryKey: needReview ? [...postKey(id), 'review'] : undefined },
  );
  // A link can put any post's id here, and junior mode shows none of the community's.
  const isWithheld = isJunior && !!post && post.category !== CATEGORY.ARTICLE;
  if (isWithheld) return { article: null, status: 'missing', reload } as const;
  return { article: post, status: id ? status : 'missing', reload };
}
