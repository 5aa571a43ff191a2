import { useInfiniteQuery } from '@tanstack/react-query';

import { CATEGORY } from '@/core/enums/content';
import { topicSearch } from '@/data/social/commands';
import { DEFAULT_PAGESIZE } from '@/data/social/socialApi';

/** The topics whose names hold the text, page by page. */
export const useTopicSearch = (text: string) =>
  useInfiniteQuery({
    queryKey: ['topicSearch', text],
    queryFn: ({ pageParam }) =>
      topicSearch({
        text,
        category: CATEGORY.NEWS,
        limit: DEFAULT_PAGESIZE,
        cursor: pageParam,
      }),
    initialPageParam: 0,
    // The service ends a list with -1; 0 or none would ask for the first page again.
    getNextPageParam: (last) => ((last?.next_cursor ?? 0) > 0 ? last?.next_cursor : undefined),
    enabled: text !== '',
  });
