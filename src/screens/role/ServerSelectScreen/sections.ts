import type { IndexedServer } from '@/data/account/useServers';

export interface ServerSection {
  title: string;
  data: { hostNum: number; serverName: string }[];
}

/** The servers that match a keyword, grouped by pinyin initial, in their original order. */
export function toSections(servers: readonly IndexedServer[], keyword: string): ServerSection[] {
  const sections = new Map<string, ServerSection>();
  const read = keyword.toLowerCase();
  for (const { h, n, pinyin } of servers) {
    if (!n.includes(keyword) && !pinyin.includes(read)) continue;
    const title = pinyin.charAt(0).toUpperCase();
    const section = sections.get(title) ?? { title, data: [] };
    sections.set(title, section);
    section.data.push({ hostNum: h, serverName: n });
  }
  return [...sections.values()];
}
