import type { TimelineItem } from '@/core/records/social';
import { SHARE_NEWS_URL } from '@/core/settings';
import { postShare } from '@/data/share/postShare';

/** The link with which the author of a contest entry invites friends to like it. */
export function inviteShare(post: TimelineItem) {
  const share = postShare(post);
  return SHARE_NEWS_URL ? { ...share, link: `${share.link}&from=bdAct` } : share;
}
