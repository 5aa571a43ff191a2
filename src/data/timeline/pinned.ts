import { queryOptions, useQueries } from '@tanstack/react-query';

import { queryClient } from '@/core/queries';
import type { PinnedEntries, PinnedEntry } from '@/core/records/config';
import type { TimelineItem } from '@/core/records/social';
import { getTimeLine } from '@/data/social/commands';
import { postKey } from '@/data/timeline/patch';
import { useAppSelector } from '@/store/hooks';
import { getPinnedEntries } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

/** A pinned post is fetched once and put into every first page of a feed. */
export const pinnedQuery = ({ message_id }: PinnedEntry) =>
  queryOptions({
    // Below the post's own key, so that what happens to the post reaches this copy.
    queryKey: [...postKey(message_id), 'pinned'],
    queryFn: async (): Promise<TimelineItem | null> => {
      const post = await getTimeLine({ message_id });
      return post?.message_id ? { ...post, isSetTopByAdmin: true } : null;
    },
    staleTime: Infinity,
    gcTime: Infinity,
  });

/** All at once: a pinned post that arrives after its feed replaces the top post under the reader's eyes. */
export async function prefetchPinnedPosts(): Promise<void> {
  const { articles, news } = getPinnedEntries(store.getState());
  await Promise.all(
    [...articles, ...news].map((entry) => queryClient.prefetchQuery(pinnedQuery(entry))),
  );
}

/** Without those that were deleted or are still to come. */
export const getPinnedPosts = (list: keyof PinnedEntries) =>
  getPinnedEntries(store.getState())[list].flatMap(
    (entry) => queryClient.getQueryData(pinnedQuery(entry).queryKey) ?? [],
  );

export const usePinnedPosts = (list: keyof PinnedEntries) =>
  useQueries({
    queries: useAppSelector(getPinnedEntries)[list].map(pinnedQuery),
    combine: (results) => results.flatMap(({ data }) => data ?? []),
  });
