import type { InfiniteData } from '@tanstack/react-query';

import { listOf } from '@/core/listOf';
import { queryClient, useCursorPages } from '@/core/queries';
import type { SaveHistoryRow } from '@/core/records/builds';
import { acceptedData } from '@/core/replyData';
import { CacheKey } from '@/data/social/cacheKey';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

import { getSaveBdList } from './commands';

/** Match it exactly: the keys of the notification lists begin with it. */
export const SAVE_HISTORY_KEY = [CacheKey.GetSaveBdList];

async function fetchPage(cursor: number) {
  const data = acceptedData(await getSaveBdList({ cursor, limit: DEFAULT_PAGESIZE }));
  return { rows: listOf(data?.rows), nextCursor: data?.nextCursor };
}
type SavePage = Awaited<ReturnType<typeof fetchPage>>;

/** The builds that the player has saved into the game, newest first. */
export const useMySaveHistory = () =>
  useCursorPages({
    cacheKey: SAVE_HISTORY_KEY,
    fetcher: fetchPage,
    rowsOf: ({ rows }) => rows,
    cursorOf: ({ nextCursor }) => nextCursor,
    idOf: ({ id }) => String(id),
  });

/** Reloads the list and reports whether a record is gone from it. If that fails, the list keeps the record. */
export async function isSaveGone({ id }: SaveHistoryRow): Promise<boolean> {
  await queryClient.refetchQueries({ queryKey: SAVE_HISTORY_KEY, exact: true });
  const list = queryClient.getQueryData<InfiniteData<SavePage>>(SAVE_HISTORY_KEY);
  return !!list?.pages.every(({ rows }) => rows.every((row) => row.id !== id));
}

export async function removeOneSaveItem({ id }: SaveHistoryRow): Promise<void> {
  // A load that is under way would bring the record back.
  await queryClient.cancelQueries({ queryKey: SAVE_HISTORY_KEY, exact: true });
  queryClient.setQueryData<InfiniteData<SavePage>>(
    SAVE_HISTORY_KEY,
    (list) =>
      list && {
        ...list,
        pages: list.pages.map((page) => ({
          ...page,
          rows: page.rows.filter((row) => row.id !== id),
        })),
      },
  );
}
