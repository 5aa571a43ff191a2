import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { ColumnTab } from '@/core/records/config';
import { basePost } from '@/core/request';
import { useAppDispatch } from '@/store/hooks';
import { setTagList } from '@/store/slices/articleDetail';

const COMMAND = 'information_get_all_tabs';

async function loadTabs() {
  const reply = await basePost<{ tabs?: ColumnTab[] }>({ url: COMMAND });
  return [...(reply.data?.tabs ?? [])].sort((a, b) => a.order - b.order);
}

/** Keeps the store's article columns up to date. */
export function useTagList() {
  const dispatch = useAppDispatch();
  const { data } = useQuery({ queryKey: [COMMAND], queryFn: loadTabs, initialData: [] });

  useEffect(() => {
    if (data.length) dispatch(setTagList(data));
  }, [data, dispatch]);
}
