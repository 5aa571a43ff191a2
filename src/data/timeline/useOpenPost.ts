import { useQuery } from '@tanstack/react-query';

import { queryClient } from '@/core/queries';
import type { TimelineItem } from '@/core/records/social';
import { userActionReport } from '@/core/report';
import { showToast } from '@/core/toast';
import { getTimeLine } from '@/data/social/commands';
import { postKey } from '@/data/timeline/patch';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

export type PostStatus = 'loading' | 'ready' | 'missing' | 'failed';

/** Reports the view and fetches the post, with the player's relation to its author. */
export function fetchViewedPost(id: string, reportedCategory: string) {
  const appuid = getAppUid(store.getState());
  const params = { messageId: id, category: reportedCategory };
  void userActionReport({ op_type: 'timeline', params });
  return getTimeLine({ message_id: id, with_relation: !!appuid, aid: String(appuid ?? '') });
}

/**
 * The post of a detail screen: a community post, a build or an article. Likes, favourites and comment counts reach it
 * through `changePostEverywhere`.
 */
export function useOpenPost(
  id: string,
  /** Resolves without a `message_id` when there is no such post. */
  load: () => Promise<TimelineItem | null>,
  { queryKey = postKey(id), isQuiet = false } = {},
) {
  const tellFailure = () => {
    // The player may have left by now.
    const isOpen = queryClient.isFetching({ queryKey, exact: true, type: 'active' });
    if (!isQuiet && isOpen) showToast('获取动态详情失败');
  };
  const { data, isError, isFetching, refetch } = useQuery({
    queryKey,
    queryFn: async () => {
      const post = await load().catch((error: unknown) => {
        tellFailure();
        throw error;
      });
      if (post?.message_id) return post;
      tellFailure();
      return null;
    },
    enabled: !!id,
  });
  const status = (): PostStatus => {
    if (data) return 'ready';
    if (isFetching) return 'loading';
    if (isError) return 'failed';
    return data === null ? 'missing' : 'loading';
  };
  return { post: data ?? null, status: status(), reload: () => void refetch() };
}
