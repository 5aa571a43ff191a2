import { useServers } from '@/data/account/useServers';

import { toSections } from './sections';

/** The servers that match a keyword, in sections. */
export function useServerList(keyword: string) {
  const { servers, ...state } = useServers();
  return { sectionsData: toSections(servers, keyword), ...state };
}
