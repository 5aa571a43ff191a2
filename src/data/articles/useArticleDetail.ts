import { useEffect, useState } from 'react';

import { CATEGORY } from '@/core/enums/content';
import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { getStorageItem } from '@/core/storage';
import { REVIEW_ARTICLE_KEY } from '@/core/storageKeys';
import { CacheKey } from '@/data/social/cacheKey';
import { fetchViewedPost, useHeldPost, type PostHolder } from '@/data/timeline/useHeldPost';
import { useAppSelector } from '@/store/hooks';
import {
  getArticleDetail,
  setArticleDetail,
  setUserLikedState,
} from '@/store/slices/articleDetail';
import { getJuniorProtectEnabled } from '@/store/slices/runtime';

const holder: PostHolder = {
  getPost: getArticleDetail,
  setPost: setArticleDetail,
  setLiked: setUserLikedState,
};

const keyOf = (id: string) => [CacheKey.GetTimeLine, id];

/** The servers don't hand out an article under review: the list that opens it stores a copy. */
const readReviewCopy = async (id: string) =>
  ({
    ...(await getStorageItem<Partial<TimelineItem>>(REVIEW_ARTICLE_KEY)),
    message_id: id,
  }) as TimelineItem;

/** The article of a detail screen. One that was read before shows at once, and stays if fetching it again fails. */
export function useArticleDetail(id: string, needReview = false) {
  const isJunior = useAppSelector(getJuniorProtectEnabled);
  const [cached] = useState(() => queryClient.getQueryData<TimelineItem>(keyOf(id)));
  const { shown, status, reload } = useHeldPost(id, {
    holder,
    load: () => (needReview ? readReviewCopy(id) : fetchViewedPost(id, CATEGORY.ARTICLE)),
    loadKey: String(needReview),
    cached,
  });

  useEffect(() => {
    if (shown && !needReview) queryClient.setQueryData(keyOf(id), shown);
  }, [id, shown, needReview]);

  const standIn = cached?.message_id === id ? cached : null;
  const article = status === 'missing' ? null : (shown ?? standIn);
  // A link can put any post's id here, and junior mode shows none of the community's.
  const isWithheld = isJunior && !!article && article.category !== CATEGORY.ARTICLE;
  if (isWithheld) return { article: null, status: 'missing', reload } as const;
  return { article, status: id ? status : 'missing', reload };
}
