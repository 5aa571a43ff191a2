import { log } from '@/core/log';
import { fetchPinnedPosts, loadCommonConfig } from '@/data/config/commonConfig';

const logFailure = (error: unknown) => log.error('get_kv_config', error);

/** Starts loading the shared configuration; `getTopListDetail` fetches the posts that it pins. */
export function startCommonConfig() {
  let config = loadCommonConfig();
  config.catch(logFailure);

  /** Called for each login. The app server refuses the configuration to one that has run out. */
  const getTopListDetail = async () => {
    config = config.catch(loadCommonConfig);
    await config.then(fetchPinnedPosts, logFailure);
  };

  return { getTopListDetail };
}
