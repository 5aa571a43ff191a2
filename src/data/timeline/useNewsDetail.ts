import { CATEGORY } from '@/core/enums/content';
import type { PostPlace } from '@/core/routeParams';
import { showToast } from '@/core/toast';
import { removeTopicStrInTimeline } from '@/data/timeline/format';
import { fetchViewedPost, useHeldPost, type PostHolder } from '@/data/timeline/useHeldPost';
import { getNewsDetail, setNewsDetail, setUserLikedState } from '@/store/slices/newsDetail';

const holder: PostHolder = {
  getPost: getNewsDetail,
  setPost: setNewsDetail,
  setLiked: setUserLikedState,
};

/** The post of a community detail screen, with its place in the list that it was opened from. */
export function useNewsDetail(id: string, { page, pageIndex, cacheKey }: PostPlace) {
  return useHeldPost(id, {
    holder,
    load: async () => {
      const post = await fetchViewedPost(id, CATEGORY.ARTICLE);
      return (
        post && { ...removeTopicStrInTimeline(post), page, pageIndex, cacheKey: cacheKey ?? [] }
      );
    },
    loadKey: JSON.stringify([page, pageIndex, cacheKey]),
    onFailure: () => showToast('获取动态详情失败'),
  });
}
