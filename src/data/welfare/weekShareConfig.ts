import { COMMUNITY_PAGE_URL } from '@/core/settings';
import type { ShareConfig } from '@/data/share/share';

const DEFAULT_TITLE = '加入VorhalZanthe官方社区！学配装，每日领福利';

/** Splits the weekly task's text, a sentence followed by a link, into a link card. */
export function weekShareConfig(shareContent?: string | null): ShareConfig {
  const [title, rest] = shareContent?.split('https') ?? [];
  return {
    title: title || DEFAULT_TITLE,
    link: rest ? `https${rest}` : COMMUNITY_PAGE_URL,
    desc: '',
    thumbImageUrl: '',
  };
}
