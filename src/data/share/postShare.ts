import { MEDIA_TYPE } from '@/core/enums/content';
import type { TimelineItem } from '@/core/records/social';
import { SHARE_LANDING_URL, SHARE_NEWS_URL } from '@/core/settings';

/** A post as the card of its link shows it in other apps. */
export function postShare({ message_id, user, showContent, media_type, media_url }: TimelineItem) {
  const media = media_url?.[0];
  const picture = media_type === MEDIA_TYPE.VIDEO ? media?.extra?.videoCover : media?.url;
  return {
    title: user?.name ?? '',
    desc: showContent ?? '',
    link: (SHARE_NEWS_URL || SHARE_LANDING_URL) + message_id,
    thumbImageUrl: picture || user?.icon || '',
  };
}
