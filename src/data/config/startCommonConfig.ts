import { log } from '@/core/log';
import { loadCommonConfig } from '@/data/config/commonConfig';
import { prefetchPinnedPosts } from '@/data/timeline/pinned';

const logFailure = (error: unknown) => log.error('get_kv_config', error);

/** Starts loading the shared configuration; `getTopListDetail` fetches the posts that it pins. */
export function startCommonConfig() {
  let config = loadCommonConfig();
  config.catch(logFailure);

  /** Called for each login, and when the app is back. The app server refuses the configuration to one that has run out. */
  const getTopListDetail = async () => {
    // The pins that are known already, ahead of the feed's own request.
    void prefetchPinnedPosts();
    config = config.catch(loadCommonConfig);
    await config.then(prefetchPinnedPosts, logFailure);
  };

  return { getTopListDetail };
}
