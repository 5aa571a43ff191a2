import { useIsFocused } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { BUS_EVENT_POST_DELETE, BUS_EVENT_POST_LIKE } from '@/core/eventBus';
import type { TimelineItem } from '@/core/records/social';
import { userActionReport } from '@/core/report';
import { useBusEvent } from '@/core/useBusEvent';
import { getTimeLine } from '@/data/social/commands';
import { setLiked } from '@/store/heldPost';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getAppUid } from '@/store/slices/user';
import { store, type RootState } from '@/store/store';

export type PostStatus = 'loading' | 'ready' | 'missing' | 'failed';

/** The slice that holds the post of the detail screen in front. */
export interface PostHolder {
  getPost: (state: RootState) => TimelineItem | null;
  setPost: (post: TimelineItem | null) => UnknownAction;
  setLiked: (liked: boolean) => UnknownAction;
}

interface HeldPostOptions {
  holder: PostHolder;
  /** Resolves without a `message_id` when there is no such post. */
  load: () => Promise<TimelineItem | null>;
  /** The post is loaded again when this changes, as it is for another id or account. */
  loadKey?: string;
  /** An earlier copy, which the slice holds until the post has loaded. */
  cached?: TimelineItem;
  onFailure?: () => void;
}

/** Reports the view and fetches the post, with the player's relation to its author. */
export function fetchViewedPost(id: string, reportedCategory: string) {
  const appuid = getAppUid(store.getState());
  const params = { messageId: id, category: reportedCategory };
  void userActionReport({ op_type: 'timeline', params });
  return getTimeLine({ message_id: id, with_relation: !!appuid, aid: String(appuid ?? '') });
}

/**
 * Loads the post of a detail screen and keeps it in its slice while the screen is focused. Several such screens can be
 * stacked: `detail` is the slice's post when it is this screen's own, `shown` also stays while the screen is covered.
 */
export function useHeldPost(
  id: string,
  { holder, load, loadKey, cached, onFailure }: HeldPostOptions,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const appuid = useAppSelector(getAppUid);
  const current = useAppSelector(holder.getPost);
  const detail = current && String(current.message_id) === id ? current : null;
  const [status, setStatus] = useState<PostStatus>('loading');
  /** The post as it was when it was last in the slice. */
  const latest = useRef(cached ?? null);
  const [lastShown, setLastShown] = useState(detail);
  if (detail && detail !== lastShown) setLastShown(detail);

  // Another detail may have taken the slice meanwhile, also one of the same post that has closed since.
  useEffect(() => {
    if (detail) latest.current = detail;
    else if (isFocused && latest.current && String(latest.current.message_id) === id)
      dispatch(holder.setPost(latest.current));
  }, [dispatch, holder, id, detail, isFocused]);

  const [attempt, setAttempt] = useState(0);
  const fetchPost = useEffectEvent(load);
  const show = useEffectEvent((post: TimelineItem | null, failure: PostStatus) => {
    if (!post?.message_id) {
      // A login change refetches the post; the current one stays readable meanwhile.
      if (status === 'ready') return;
      setStatus(failure);
      onFailure?.();
      return;
    }
    latest.current = post;
    setStatus('ready');
    // A covered detail takes the slice when it is focused again.
    if (isFocused) dispatch(holder.setPost(post));
  });
  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    fetchPost().then(
      (post) => isWanted && show(post, 'missing'),
      () => isWanted && show(null, 'failed'),
    );
    return () => {
      isWanted = false;
    };
  }, [id, loadKey, appuid, attempt]);

  useBusEvent(BUS_EVENT_POST_DELETE, (deletedId) => {
    if (String(deletedId) !== id) return;
    latest.current = null;
    setStatus('missing');
    if (detail) dispatch(holder.setPost(null));
  });
  // A list stacked over this screen can show the same post.
  useBusEvent(BUS_EVENT_POST_LIKE, ({ message_id, liked }) => {
    if (String(message_id) !== id || !latest.current) return;
    latest.current = { ...latest.current };
    setLiked(latest.current, liked);
    if (detail) dispatch(holder.setLiked(liked));
  });

  const leave = useEffectEvent(() => {
    if (detail) dispatch(holder.setPost(null));
  });
  useEffect(() => () => leave(), []);

  const reload = () => {
    setStatus('loading');
    setAttempt((before) => before + 1);
  };
  const isKept = status === 'ready' && String(lastShown?.message_id) === id;
  return { detail, shown: detail ?? (isKept ? lastShown : null), status, reload };
}
