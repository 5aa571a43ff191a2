import { useNavigation } from '@react-navigation/native';
import { useInfiniteQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef } from 'react';

import { readIdList } from '@/core/idList';
import { joinPages } from '@/core/pagedRows';
import { keepPatches } from '@/core/patchedPages';
import { keepFirstPage, queryClient } from '@/core/queries';
import type { CommentRecord } from '@/core/records/social';
import { SHIELD_COMMENTS_LIST_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { CacheKey } from '@/data/social/cacheKey';
import { getComments } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { needReply } from '@/data/timeline/pages';

export type CommentSort = 'hot' | 'ts';

export interface CommentsPage {
  comments: CommentRecord[];
  pageIndex: number;
  sort_by: CommentSort;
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

interface PageParam {
  start: number;
  pageIndex: number;
  /** A further page keeps the order of the one before it, whichever screen asks for it. */
  sort_by?: CommentSort;
}

const FIRST_PAGE: PageParam = { start: 0, pageIndex: 0 };

const pageAfter = ({ next, pageIndex, sort_by }: CommentsPage): PageParam | undefined =>
  next === undefined ? undefined : { start: next, pageIndex: pageIndex + 1, sort_by };

async function loadPage(
  list: CommentsList,
  { start, pageIndex, sort_by = list.sort_by }: PageParam,
): Promise<CommentsPage> {
  const { message_id, commont_id: comment_id = '' } = list;
  for (let cursor = start; ;) {
    const limit = DEFAULT_PAGESIZE;
    const reply = needReply(await getComments({ cursor, message_id, limit, comment_id, sort_by }));
    const raw = reply.data?.comments ?? [];
    const next = reply.data?.next_cursor;
    // Checked before shielded comments are dropped: one of them must not hide every page after it.
    const isLast = raw.length < limit || next === -1 || next === undefined || next === cursor;
    const shieldIds = await readIdList(SHIELD_COMMENTS_LIST_KEY);
    const comments = raw
      .filter(({ comment_id: id }) => !shieldIds.includes(id))
      .map((comment) => ({ ...comment, page: pageIndex }));
    if (comments.length === 0 && !isLast) {
      cursor = next;
      continue;
    }
    return { comments, pageIndex, sort_by, next: isLast ? undefined : next };
  }
}

export function useCommentsList(list: CommentsList) {
  const queryKey = commentsKey(list.message_id, list.commont_id);
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => loadPage(list, pageParam),
    initialPageParam: FIRST_PAGE,
    getNextPageParam: pageAfter,
    enabled: !!list.message_id,
    structuralSharing: keepPatches,
    refetchOnMount: false,
  });

  /** Reloads the list from its first page, in the last requested order. */
  const refresh = () => {
    keepFirstPage(queryKey);
    return query.refetch();
  };

  // Data cached by an earlier visit may be stale or in the other order. Without any, the query has already started.
  const isFirstRun = useRef(true);
  const askAnew = useEffectEvent(async () => {
    const isOpening = isFirstRun.current;
    isFirstRun.current = false;
    if (!list.message_id || (isOpening && !query.data)) return;
    // A first page still in flight would be reused, and is in the previous order.
    if (!query.data) await queryClient.cancelQueries({ queryKey, exact: true });
    const { isError } = await refresh();
    if (isError && !isOpening) showToast('加载失败，请重试');
  });
  useEffect(() => void askAnew(), [list.message_id, list.commont_id, list.sort_by]);

  // A second screen over the same item may have left the list in its own order.
  const navigation = useNavigation();
  const restoreOrder = useEffectEvent(() => {
    if (query.data && query.data.pages[0].sort_by !== list.sort_by) void askAnew();
  });
  useEffect(() => navigation.addListener('focus', () => restoreOrder()), [navigation]);

  return { ...query, refresh };
}
