import type { TimelineItem } from '@/core/records/social';

/** The changes that every slice with an open post, article or build applies to it. */

export function addToCount(
  post: TimelineItem | null,
  count: 'comment_count' | 'reply_count',
  delta: number,
) {
  if (post) post[count] = (post[count] ?? 0) + delta;
}

/** A second press in the same direction changes nothing. */
export function setLiked(post: TimelineItem | null, liked: boolean) {
  if (!post || post.liked === liked) return;
  post.liked = liked;
  post.like_count = (post.like_count ?? 0) + (liked ? 1 : -1);
}

/** Marks the post as a favourite or not and gives its new number of favourites. */
export function setFavorite(post: TimelineItem | null, favorite: boolean) {
  if (!post) return 0;
  const before = Number(post.config_server?.favourite_count) || 0;
  const count = Math.max(0, before + (favorite ? 1 : -1));
  post.added_favourite = favorite;
  post.config_server = { ...post.config_server, favourite_count: count };
  return count;
}
