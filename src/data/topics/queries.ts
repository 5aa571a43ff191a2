import { useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { CATEGORY } from '@/core/enums/content';
import { listOf } from '@/core/listOf';
import { isLastCursor } from '@/core/queries';
import { getHotTopic, topicSearch } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

/** The topics that players talk about most. */
function useHotTopics(key: string, enabled = true) {
  const { data, ...query } = useQuery({
    queryKey: [key],
    queryFn: () => getHotTopic({ category: CATEGORY.NEWS }),
    enabled,
  });
  return { ...query, topicList: listOf(data?.topic_infos) };
}

/** For their ranking. */
export const useHots = () => useHotTopics('HotTopicList');

/** For a post that is being written. */
export const useHotChoices = (enabled: boolean) => useHotTopics('GetHotTopic', enabled);

/** The topics whose names hold the text, page by page. */
export const useTopicSearch = (text: string) =>
  useInfiniteQuery({
    queryKey: ['topicSearch', text],
    queryFn: ({ pageParam }) =>
      topicSearch({ text, category: CATEGORY.NEWS, limit: DEFAULT_PAGESIZE, cursor: pageParam }),
    initialPageParam: 0,
    getNextPageParam: (last, _pages, start) =>
      isLastCursor(last?.next_cursor) || last?.next_cursor === start
        ? undefined
        : last?.next_cursor,
    enabled: text !== '',
  });
