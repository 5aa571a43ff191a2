import { BUS_EVENT_POST_LIKE, EventBus } from '@/core/eventBus';
import type { TimelineItem } from '@/core/records/social';
import { showToast } from '@/core/toast';
import { deleteLikeMessage, postLikeMessage } from '@/data/social/commands';
import { useUpdateTimelineList } from '@/data/timeline/patch';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

/** The post was in the requested state already. */
const DONE_BEFORE = [40034, 41004];

async function changeLike({ message_id, liked }: TimelineItem): Promise<boolean> {
  try {
    if (liked) return !!(await deleteLikeMessage({ message_id }))!.data?.deleted;
    return !!(await postLikeMessage({ message_id }))!.data?.like_message_id;
  } catch (error) {
    if (DONE_BEFORE.includes((error as { code?: number }).code!)) return true;
    showToast('点赞失败了');
    return false;
  }
}

interface BaseLikeOptions {
  /** Called with the new state after each change. Another item may be open by then. */
  afterChangeLike?: (liked: boolean, messageId: string) => void;
}

/** Likes a post, build or article, or takes the like back, and brings its cached list up to date. */
export function useBaseLike({ afterChangeLike }: BaseLikeOptions = {}) {
  const { updateTimeline } = useUpdateTimelineList();
  const onPressLike = async (item: TimelineItem) => {
    if (!item.message_id || !getAppUid(store.getState())) return;
    if (!(await changeLike(item))) return;
    const liked = !item.liked;
    const like_count = (item.like_count ?? 0) + (liked ? 1 : -1);
    // The rest of the item is as old as the press, and would undo a comment or a repost made since.
    const { message_id, page, pageIndex, cacheKey } = item;
    updateTimeline({ modifyItem: { message_id, page, pageIndex, cacheKey, liked, like_count } });
    afterChangeLike?.(liked, message_id);
    EventBus.emit(BUS_EVENT_POST_LIKE, { message_id, liked });
  };
  return { onPressLike };
}
