import { useEffect } from 'react';

import { listOf } from '@/core/listOf';
import { usePost } from '@/core/queries';
import type { ColumnTab } from '@/core/records/config';
import { useAppDispatch } from '@/store/hooks';
import { setTagList } from '@/store/slices/commonConfig';

export const TAG_LIST_COMMAND = 'information_get_all_tabs';

export const inOrder = (reply: { tabs?: ColumnTab[] } | null) =>
  listOf(reply?.tabs).sort((a, b) => a.order - b.order);

/** Keeps the store's article columns up to date. */
export function useTagList() {
  const dispatch = useAppDispatch();
  const { data, isFetching, refetch } = usePost({ url: TAG_LIST_COMMAND }, { select: inOrder });

  useEffect(() => {
    if (data?.length) dispatch(setTagList(data));
  }, [data, dispatch]);

  return { hasFailed: !isFetching && !data?.length, refetch };
}
