import { useQuery } from '@tanstack/react-query';

import type { ServerEntry } from '@/core/records/account';
import { userServerList } from '@/data/account/commands';

export interface IndexedServer extends ServerEntry {
  /** The name in pinyin, "jinyueyiqu"; non-Chinese characters are kept. */
  pinyin: string;
}

async function fetchServers(): Promise<IndexedServer[]> {
  // The converter's dictionary is large, and only this list needs it.
  const [servers, { pinyin }] = await Promise.all([userServerList(), import('pinyin-pro')]);
  return servers
    .filter(({ n }) => n)
    .map((server) => ({
      ...server,
      pinyin: pinyin(server.n, { toneType: 'none', type: 'array', v: true }).join(''),
    }));
}

/** The game's servers, each with its name in pinyin. */
export function useServers() {
  const {
    data = [],
    isFetching,
    refetch,
  } = useQuery({
    queryKey: ['user_serverlist'],
    queryFn: fetchServers,
  });
  return {
    servers: data,
    isLoading: isFetching && !data.length,
    // The game always has servers: an empty list is a request that failed.
    hasFailed: !isFetching && !data.length,
    refetch,
  };
}
