import { useQuery } from '@tanstack/react-query';

import { userServerList } from '@/data/account/commands';

import { toSections, type IndexedServer } from './sections';

async function fetchServers(): Promise<IndexedServer[]> {
  // The converter's dictionary is large, and only this list needs it.
  const [servers, { pinyin }] = await Promise.all([userServerList(), import('pinyin-pro')]);
  return servers.map((server) => ({
    ...server,
    pinyin: pinyin(server.n ?? '', { toneType: 'none', type: 'array', v: true }).join(''),
  }));
}

/** The game's servers for a keyword, which may be Chinese or pinyin. */
export function useServerList(keyword: string) {
  const { data = [], isFetching } = useQuery({
    queryKey: ['user_serverlist'],
    queryFn: fetchServers,
  });
  return { sectionsData: toSections(data, keyword), isLoading: isFetching && !data.length };
}
