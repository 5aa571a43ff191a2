import { useEffect, useRef } from 'react';

import { log } from '@/core/log';
import { fetchPinnedPosts, loadCommonConfig, type PinnedEntries } from '@/data/config/commonConfig';
import { getInitialized } from '@/store/slices/runtime';
import { store } from '@/store/store';

/** Loads the shared configuration once; `getTopListDetail` fetches the posts that it pins. */
export function useCommonConfig() {
  const pinned = useRef<PinnedEntries>({ articles: [], news: [] });
  const getTopListDetail = () => fetchPinnedPosts(pinned.current);

  useEffect(() => {
    loadCommonConfig().then(
      (entries) => {
        pinned.current = entries;
        // The connection was faster: nobody will ask for these posts any more.
        if (getInitialized(store.getState())) void fetchPinnedPosts(entries);
      },
      (error) => log.error('get_kv_config', error),
    );
  }, []);

  return { getTopListDetail };
}
