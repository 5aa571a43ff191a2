import { CATEGORY, SORT_TABS_INDEX } from '@/core/enums/content';
import { useHotTimelines, useTimelinesByTime } from '@/data/timeline/queries';
import { useKeptText } from '@/hooks/useKeptText';

/** The two feeds of the community, of which the chosen one is loaded and shown. */
export function useNewsHome() {
  const [sortText, setSortText] = useKeptText(
    'tab of newsHomeScreen',
    String(SORT_TABS_INDEX.LASTEST),
  );
  const sort: SORT_TABS_INDEX = Number(sortText);
  const isHot = sort === SORT_TABS_INDEX.HOT;
  const latest = useTimelinesByTime(!isHot, CATEGORY.NEWS);
  const hot = useHotTimelines(isHot, CATEGORY.NEWS);
  return {
    feed: isHot ? hot : latest,
    sort,
    setSort: (next: SORT_TABS_INDEX) => setSortText(String(next)),
    /** One of the feeds has finished its first load, successfully or not. */
    isReady: !latest.isPending || !hot.isPending,
  };
}
