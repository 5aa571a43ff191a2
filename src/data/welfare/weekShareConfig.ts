import { COMMUNITY_PAGE_URL } from '@/core/settings';
import { DEFAULT_SHARE_TITLE, type ShareConfig } from '@/data/share/share';

/** Splits the weekly task's text, a sentence followed by a link, into a link card. */
export function weekShareConfig(shareContent?: string | null): ShareConfig {
  const [title, rest] = shareContent?.split('https') ?? [];
  return {
    title: title || DEFAULT_SHARE_TITLE,
    link: rest ? `https${rest}` : COMMUNITY_PAGE_URL,
    desc: '',
    thumbImageUrl: '',
  };
}
