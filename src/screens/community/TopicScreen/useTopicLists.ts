import { useState } from 'react';

import { SORT_TABS_INDEX } from '@/core/enums/content';
import { useTopicTimelineList } from '@/data/timeline/queries';

/** The latest and the hottest posts of a topic; a list is loaded when it is first chosen. */
export function useTopicLists(topic_name: string) {
  const [sort, setSort] = useState<SORT_TABS_INDEX>(SORT_TABS_INDEX.LASTEST);
  const isHot = sort === SORT_TABS_INDEX.HOT;
  const latest = useTopicTimelineList({
    topic_name,
    option: SORT_TABS_INDEX.LASTEST,
    enabled: !isHot,
  });
  const hot = useTopicTimelineList({ topic_name, option: SORT_TABS_INDEX.HOT, enabled: isHot });
  return {
    feed: isHot ? hot : latest,
    setSort,
    total: hot.data?.pages[0]?.total || latest.data?.pages[0]?.total || 0,
    /** One of the lists has finished its first load, successfully or not. */
    isReady: !latest.isPending || !hot.isPending,
  };
}
