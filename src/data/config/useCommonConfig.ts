import { useEffect, useRef } from 'react';

import { log } from '@/core/log';
import { fetchPinnedPosts, loadCommonConfig, type PinnedEntries } from '@/data/config/commonConfig';

const logFailure = (error: unknown) => log.error('get_kv_config', error);

/** Loads the shared configuration once; `getTopListDetail` fetches the posts that it pins. */
export function useCommonConfig() {
  const config = useRef<Promise<PinnedEntries>>(undefined);
  const load = () => {
    config.current = loadCommonConfig();
    return config.current;
  };

  useEffect(() => {
    load().catch(logFailure);
  }, []);

  /** Called for each login. The app server refused the configuration to an expired one. */
  const getTopListDetail = async () => {
    try {
      await fetchPinnedPosts(await config.current!.catch(load));
    } catch (error) {
      logFailure(error);
    }
  };

  return { getTopListDetail };
}
