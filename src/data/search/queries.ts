import { useInfiniteQuery, useQuery, type QueryKey } from '@tanstack/react-query';

import { CATEGORY } from '@/core/enums/content';
import { listOf } from '@/core/listOf';
import { isLastCursor } from '@/core/queries';
import type { SocialUser, TopicInfo } from '@/core/records/social';
import { CacheKey } from '@/data/social/cacheKey';
import { searchTimeline, searchUser, smartSearch, topicSearch } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';
import { needReply } from '@/data/timeline/pages';
import { timelineQuery, useTimelinePages } from '@/data/timeline/queries';

interface Search {
  searchValue: string;
  /** Enables the query; it refetches each time this turns true. */
  enabled: boolean;
}

/** What a search has found so far, whatever it looked for. */
export interface SearchResults<Item> {
  items: Item[];
  isPending: boolean;
  isFetching: boolean;
  isError: boolean;
  isFetchingNextPage: boolean;
  isFetchNextPageError: boolean;
  hasNextPage: boolean;
  refetch: () => unknown;
  fetchNextPage: () => unknown;
}

const nextCursor = ({ next_cursor, total }: { next_cursor?: number; total?: number }) =>
  isLastCursor(next_cursor) || next_cursor === total ? undefined : next_cursor;

/** Posts, builds or articles by their text; everything without a category. */
export function useSearchTimelines({
  searchValue: text,
  enabled,
  category = '',
}: Search & { category?: CATEGORY | '' }) {
  // With the text in the key, one search never shows the results of another.
  const queryKey = [CacheKey.SearchTimeline, category, text];
  const fetchPage = async (cursor: number) => {
    const limit = DEFAULT_PAGESIZE;
    const reply = needReply(await searchTimeline({ cursor, text, limit, category }));
    return { items: reply.data ?? [], next: nextCursor(reply) };
  };
  const { posts, ...query } = useTimelinePages(
    timelineQuery(queryKey, fetchPage),
    enabled && !!text,
  );
  return { ...query, items: posts };
}

interface Page<Item> {
  items: Item[];
  next?: number;
}

function useSearchPages<Item>(
  queryKey: QueryKey,
  load: (cursor: number) => Promise<Page<Item>>,
  enabled: boolean,
) {
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => load(pageParam),
    initialPageParam: 0,
    getNextPageParam: ({ next }, _pages, start) => (next === start ? undefined : next),
    enabled,
  });
  return { ...query, items: query.data?.pages.flatMap(({ items }) => items.filter(Boolean)) ?? [] };
}

export const useSearchTopic = ({ searchValue: text, enabled }: Search) =>
  useSearchPages<TopicInfo>(
    [CacheKey.SearchTopic, text],
    async (cursor) => {
      const limit = DEFAULT_PAGESIZE;
      const category = CATEGORY.NEWS;
      const reply = needReply(await topicSearch({ cursor, text, limit, category }));
      return { items: reply.topic_infos ?? [], next: nextCursor(reply) };
    },
    enabled && !!text,
  );

export const useSearchUser = ({ searchValue, enabled }: Search) =>
  useSearchPages<SocialUser>(
    [CacheKey.SearchUser, searchValue],
    async (cursor) => {
      const limit = DEFAULT_PAGESIZE;
      const wanted = { cursor, fuzzy_name: searchValue, limit, with_relation: true } as const;
      const reply = needReply(await searchUser(wanted));
      return { items: reply.users ?? [], next: nextCursor(reply) };
    },
    enabled && !!searchValue,
  );

const FIRST_FINDS = 3;

/** The first players and topics that fit a text. */
export function useSmartSearch({ searchValue: text, enabled }: Search) {
  const { data, isFetching } = useQuery({
    queryKey: ['SmartSearch', text],
    queryFn: async () =>
      needReply(
        await smartSearch({ text, cursor: 0, with_relation: true, limit: DEFAULT_PAGESIZE }),
      ),
    enabled: enabled && !!text,
  });
  return {
    users: listOf(data?.userResponse?.users).slice(0, FIRST_FINDS),
    topics: listOf(data?.topicResponse?.topic_infos).slice(0, FIRST_FINDS),
    isLoading: isFetching && !data,
  };
}
