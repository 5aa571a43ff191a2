import { useCursorPages } from '@/core/queries';
import type { DailyRankPage, DailyRankType } from '@/core/records/boards';

import { roleRequest } from './useRoleQuery';

const COMMAND = 'statistics_daily_report_rank';
const PAGE_SIZE = 10;

/** Today's board as one of the user's roles sees it. `category` 1 ranks everybody, 2 the role's guild. */
export function useGetDailyChallengeRank(
  uid: number | undefined,
  category: number,
  rankType: DailyRankType,
) {
  const { fetch } = roleRequest<DailyRankPage>(
    { my: COMMAND, other: COMMAND },
    { roleId: uid, type: 'my' },
    { category, rankType, limit: PAGE_SIZE },
  );
  const query = useCursorPages({
    cacheKey: ['getDailyChallengeRank', uid, category, rankType],
    fetcher: (cursor) => fetch({ cursor }),
    rowsOf: (page) => page?.items,
    cursorOf: (page) => page?.nextCursor,
    enabled: !!uid,
  });
  const first = query.data?.pages[0];
  return { ...query, selfItem: first?.selfItem, updateTime: first?.updateTime };
}
