import type { PinnedPost } from '@/core/records/config';
import {
  getTopArticleList,
  getTopNewsList,
  updateTopArticleList,
  updateTopNewsList,
} from '@/store/slices/commonConfig';
import { store } from '@/store/store';

const PINNED_LISTS = [
  [getTopNewsList, updateTopNewsList],
  [getTopArticleList, updateTopArticleList],
] as const;

/**
 * The pinned posts are fetched once and put into every first page of a feed. What happens to one must reach them too,
 * or the next refresh undoes it. `change` returns nothing to remove a post.
 */
export function changePinned(
  messageId: string,
  change: (post: PinnedPost) => PinnedPost | undefined,
): void {
  const isMeant = ({ message_id }: PinnedPost) => message_id === messageId;
  for (const [getList, updateList] of PINNED_LISTS) {
    const pinned = getList(store.getState());
    if (!pinned.some(isMeant)) continue;
    const changed = pinned.flatMap((post) => (isMeant(post) ? (change(post) ?? []) : post));
    store.dispatch(updateList(changed));
  }
}
