import { queryClient } from '@/core/queries';
import type { PinnedEntries } from '@/core/records/config';
import type { TimelineItem } from '@/core/records/social';
import { pinnedQuery } from '@/data/timeline/pinned';
import { updatePinnedEntries } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

afterEach(() => queryClient.clear());

/** The editors have pinned these posts, and the app has loaded them. */
export function setPinned(list: keyof PinnedEntries, posts: TimelineItem[]): void {
  store.dispatch(updatePinnedEntries({ articles: [], news: [], [list]: posts }));
  for (const post of posts) {
    queryClient.setQueryData(pinnedQuery(post).queryKey, { ...post, isSetTopByAdmin: true });
  }
}
