import { useServers } from '@/data/account/useServers';

import { toSections } from './sections';

/** The servers that answer to a keyword, in sections. */
export function useServerList(keyword: string) {
  const { servers, isLoading } = useServers();
  return { sectionsData: toSections(servers, keyword), isLoading };
}
