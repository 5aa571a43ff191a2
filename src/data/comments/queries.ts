import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { readIdList } from '@/core/idList';
import { joinPages } from '@/core/pagedRows';
import { keepPatches } from '@/core/patchedPages';
import { keepFirstPage, queryClient } from '@/core/queries';
import type { CommentRecord } from '@/core/records/social';
import { SHIELD_COMMENTS_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { formatCommentsPage } from '@/data/comments/format';
import { CacheKey } from '@/data/social/cacheKey';
import { getComments } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { needReply } from '@/data/timeline/pages';

export type CommentSort = 'hot' | 'ts';

export interface CommentsPage {
  comments: CommentRecord[];
  pageIndex: number;
  /** Cursor of the page after this one; absent at the end. */
  next?: number;
}

interface CommentsList {
  message_id: string;
  /** The comment whose replies are listed; none for the comments on the item itself. */
  commont_id?: string;
  sort_by: CommentSort;
}

/** Both orders of a list share one cached list. */
export const commentsKey = (messageId: string, commentId = '') => [
  CacheKey.GetComments + messageId + commentId,
];

export const flattenComments = (pages: CommentsPage[] = []) =>
  joinPages(
    pages.map(({ comments }) => comments),
    ({ comment_id }) => comment_id,
  );

async function loadPage(list: CommentsList, start: number, pageIndex: number) {
  const { message_id, commont_id: comment_id = '', sort_by } = list;
  for (let cursor = start; ;) {
    const limit = DEFAULT_PAGESIZE;
    const reply = needReply(await getComments({ cursor, message_id, limit, comment_id, sort_by }));
    const raw = reply.data?.comments ?? [];
    const next = reply.data?.next_cursor;
    // Judged before shielded comments are dropped: one of them must not hide every page after it.
    const isLast = raw.length < limit || next === -1 || next === undefined;
    const shieldIds = await readIdList(SHIELD_COMMENTS_LIST_KEY);
    const comments = formatCommentsPage(raw, pageIndex, shieldIds);
    if (comments.length === 0 && !isLast && next !== cursor) {
      cursor = next;
      continue;
    }
    return { comments, pageIndex, next: isLast ? undefined : next } satisfies CommentsPage;
  }
}

export function useCommentsList(list: CommentsList) {
  const queryKey = commentsKey(list.message_id, list.commont_id);
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => loadPage(list, pageParam.start, pageParam.pageIndex),
    initialPageParam: { start: 0, pageIndex: 0 },
    getNextPageParam: (last: CommentsPage) =>
      last.next === undefined ? undefined : { start: last.next, pageIndex: last.pageIndex + 1 },
    enabled: !!list.message_id,
    structuralSharing: keepPatches,
    refetchOnMount: false,
  });

  /** Starts the list anew from its first page, in the order asked for last. */
  const refresh = () => {
    keepFirstPage(queryKey);
    return query.refetch();
  };

  // What an earlier visit left may be old, or in the other order. Without it the query has begun by itself.
  const isFirstRun = useRef(true);
  const askAnew = useEffectEvent(async () => {
    const isOpening = isFirstRun.current;
    isFirstRun.current = false;
    if (!list.message_id || (isOpening && !query.data)) return;
    // A first page that is still on its way would be waited for, and is in the former order.
    if (!query.data) await queryClient.cancelQueries({ queryKey, exact: true });
    const { isError } = await refresh();
    if (isError && !isOpening) showToast('加载失败，请重试');
  });
  useEffect(() => void askAnew(), [list.message_id, list.commont_id, list.sort_by]);

  return { ...query, refresh };
}
