import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { CATEGORY } from '@/core/enums/content';
import { BUS_EVENT_POST_DELETE, BUS_EVENT_POST_LIKE } from '@/core/eventBus';
import type { TimelineItem } from '@/core/records/social';
import { userActionReport } from '@/core/report';
import type { PostPlace } from '@/core/routeParams';
import { showToast } from '@/core/toast';
import { useBusEvent } from '@/core/useBusEvent';
import { getTimeLine } from '@/data/social/commands';
import { removeTopicStrInTimeline } from '@/data/timeline/format';
import { setLiked } from '@/store/heldPost';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getNewsDetail, setNewsDetail, setUserLikedState } from '@/store/slices/newsDetail';
import { getAppUid } from '@/store/slices/user';

export type PostStatus = 'loading' | 'ready' | 'missing' | 'failed';

/**
 * Loads the post of a detail screen and makes it the current detail while the screen is in front. Several such screens
 * can lie over one another; each takes the current detail only when it is its own post.
 */
export function useNewsDetail(id: string, { page, pageIndex, cacheKey }: PostPlace) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const appuid = useAppSelector(getAppUid);
  const current = useAppSelector(getNewsDetail);
  const detail = current && String(current.message_id) === id ? current : null;
  const [status, setStatus] = useState<PostStatus>('loading');
  /** The post as it was when it was last the current detail. */
  const latest = useRef<TimelineItem | null>(null);

  // Another detail may have taken the place meanwhile, also one of the same post that has closed since.
  useEffect(() => {
    if (detail) latest.current = detail;
    else if (isFocused && latest.current) dispatch(setNewsDetail(latest.current));
  }, [dispatch, detail, isFocused]);

  const [turn, setTurn] = useState(0);
  const place = JSON.stringify([page, pageIndex, cacheKey]);
  const show = useEffectEvent((post: TimelineItem | null, failure: PostStatus) => {
    if (!post?.message_id) {
      // A change of the login asks for the post again; what is on the screen can still be read.
      if (status === 'ready') return;
      setStatus(failure);
      showToast('获取动态详情失败');
      return;
    }
    latest.current = {
      ...removeTopicStrInTimeline(post),
      page,
      pageIndex,
      cacheKey: cacheKey ?? [],
    };
    setStatus('ready');
    // A covered detail takes its place when it is in front again.
    if (isFocused) dispatch(setNewsDetail(latest.current));
  });
  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    const params = { messageId: id, category: CATEGORY.ARTICLE };
    void userActionReport({ op_type: 'timeline', params });
    getTimeLine({ message_id: id, with_relation: !!appuid, aid: String(appuid ?? '') }).then(
      (post) => isWanted && show(post, 'missing'),
      () => isWanted && show(null, 'failed'),
    );
    return () => {
      isWanted = false;
    };
  }, [id, place, appuid, turn]);

  useBusEvent(BUS_EVENT_POST_DELETE, (deletedId) => {
    if (String(deletedId) !== id) return;
    latest.current = null;
    setStatus('missing');
    if (detail) dispatch(setNewsDetail(null));
  });
  // A list that lies over this screen can show the same post.
  useBusEvent(BUS_EVENT_POST_LIKE, ({ message_id, liked }) => {
    if (String(message_id) !== id || !latest.current) return;
    latest.current = { ...latest.current };
    setLiked(latest.current, liked);
    if (detail) dispatch(setUserLikedState(liked));
  });

  const leave = useEffectEvent(() => {
    if (detail) dispatch(setNewsDetail(null));
  });
  useEffect(() => () => leave(), []);

  const reload = () => {
    setStatus('loading');
    setTurn((before) => before + 1);
  };
  return { detail, status, reload };
}
