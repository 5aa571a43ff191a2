import type { UnknownAction } from '@reduxjs/toolkit';

import { CATEGORY } from '@/core/enums/content';
import { log } from '@/core/log';
import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { useBaseLike } from '@/data/timeline/useBaseLike';
import { SocialErrorCode } from '@/social/sdk/codes';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

import { HOLDERS, type SavableKind } from './heldPosts';
import { changeFavorite } from './operateBuild';
import { favoriteTimelineKey } from './userTimelines';

/** The like and the favourite of the build or secret-skill set on show. */
export function usePostActions(kind: SavableKind) {
  const holder = HOLDERS[kind];
  // Another post may have taken the slice by the time of the reply.
  const patchIfHeld = (messageId: string, change: UnknownAction) => {
    if (holder.getPost(store.getState())?.message_id === messageId) store.dispatch(change);
  };

  const { onPressLike } = useBaseLike({
    afterChangeLike: (liked, messageId) => patchIfHeld(messageId, holder.setLiked(liked)),
  });

  const onPressFavorite = async (post: TimelineItem) => {
    const isFavorite = !post.added_favourite;
    try {
      if (!(await changeFavorite(post, isFavorite))) return;
    } catch (error) {
      const isDoneBefore = (error as { code?: number }).code === SocialErrorCode.BAD_REQUEST;
      if (isDoneBefore) showToast('已经操作过了');
      else log.info('favourite failed', error);
      return;
    }
    patchIfHeld(post.message_id, holder.setFavorite(isFavorite));
    const aid = String(getAppUid(store.getState()));
    void queryClient.invalidateQueries({ queryKey: favoriteTimelineKey(aid, CATEGORY.BD) });
  };

  return { onPressLike, onPressFavorite };
}
