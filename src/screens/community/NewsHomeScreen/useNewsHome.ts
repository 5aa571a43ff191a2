import { useState } from 'react';

import { CATEGORY, SORT_TABS_INDEX } from '@/core/enums/content';
import { useHotTimelines, useTimelinesByTime } from '@/data/timeline/queries';

/** The two feeds of the community, of which the chosen one is loaded and shown. */
export function useNewsHome() {
  const [sort, setSort] = useState<SORT_TABS_INDEX>(SORT_TABS_INDEX.LASTEST);
  const isHot = sort === SORT_TABS_INDEX.HOT;
  const latest = useTimelinesByTime(!isHot, CATEGORY.NEWS);
  const hot = useHotTimelines(isHot, CATEGORY.NEWS);
  return {
    feed: isHot ? hot : latest,
    setSort,
    /** One of the feeds has finished its first load, successfully or not. */
    isReady: !latest.isPending || !hot.isPending,
  };
}
