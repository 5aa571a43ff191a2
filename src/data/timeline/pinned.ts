import type { PinnedPost } from '@/core/records/config';
import { getTopNewsList, updateTopNewsList } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

/**
 * The pinned posts are fetched once and put into every first page of a feed. What happens to one must reach them too, or
 * the next refresh undoes it. `change` gives nothing for a post that goes.
 */
export function changePinned(
  messageId: string,
  change: (post: PinnedPost) => PinnedPost | undefined,
): void {
  const pinned = getTopNewsList(store.getState());
  const isMeant = ({ message_id }: PinnedPost) => message_id === messageId;
  if (!pinned.some(isMeant)) return;
  const changed = pinned.flatMap((post) => (isMeant(post) ? (change(post) ?? []) : post));
  store.dispatch(updateTopNewsList(changed));
}
