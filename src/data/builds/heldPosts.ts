import type { UnknownAction } from '@reduxjs/toolkit';

import { CATEGORY } from '@/core/enums/content';
import type { PostPlace } from '@/core/routeParams';
import { showToast } from '@/core/toast';
import { fetchViewedPost, useHeldPost, type PostHolder } from '@/data/timeline/useHeldPost';
import * as bdDetail from '@/store/slices/bdDetail';
import * as mijiDetail from '@/store/slices/mijiDetail';
import type { RootState } from '@/store/store';

/** The two kinds of post that can be saved into the game, by the name of their slice. */
export type SavableKind = 'bdDetail' | 'mijiDetail';

export const HOLDERS: Record<
  SavableKind,
  PostHolder & {
    setFavorite: (isFavorite: boolean) => UnknownAction;
    getRoleIndex: (state: RootState) => number;
  }
> = {
  bdDetail: {
    getPost: bdDetail.getBdDetail,
    setPost: bdDetail.setBdDetail,
    setLiked: bdDetail.setBdUserLikedState,
    setFavorite: bdDetail.modifyFavorite,
    getRoleIndex: bdDetail.getCurrentRoleIndex,
  },
  mijiDetail: {
    getPost: mijiDetail.getMijiDetail,
    setPost: mijiDetail.setMijiDetail,
    setLiked: mijiDetail.setBdUserLikedState,
    setFavorite: mijiDetail.modifyFavorite,
    getRoleIndex: mijiDetail.getCurrentRoleIndex,
  },
};

const onFailure = () => showToast('获取动态详情失败');

/** The post of a build, with its place in the list that it was opened from. */
export const useBdPost = (id: string, { page, pageIndex, cacheKey }: PostPlace) =>
  useHeldPost(id, {
    holder: HOLDERS.bdDetail,
    load: async () => {
      const post = await fetchViewedPost(id, CATEGORY.BD);
      return (
        post && { ...post, page, pageIndex, cacheKey: Array.isArray(cacheKey) ? cacheKey : [] }
      );
    },
    loadKey: JSON.stringify([page, pageIndex, cacheKey]),
    onFailure,
  });

/** The post of a secret-skill set. */
export const useMijiPost = (id: string) =>
  useHeldPost(id, {
    holder: HOLDERS.mijiDetail,
    load: () => fetchViewedPost(id, CATEGORY.ARTICLE),
    onFailure,
  });
