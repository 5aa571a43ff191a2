import { BD_SORT_TYPE } from '@/core/enums/bdSortType';
import { CAREER_ALL, CareerIdToColumn } from '@/core/enums/career';

export const BUILD_MAKER_RANK = 'r58_build_hot_user_rank';

export function hotBuildRank(careerId: number) {
  const name = 'r58_build_hot_timeline_rank';
  return careerId === CAREER_ALL ? name : `${name}_${CareerIdToColumn(careerId)}`;
}

const COUNTS: Partial<Record<BD_SORT_TYPE, string>> = {
  [BD_SORT_TYPE.COMMENT]: 'comment',
  [BD_SORT_TYPE.LIKE]: 'like',
  [BD_SORT_TYPE.FAVORITE]: 'favourite',
  [BD_SORT_TYPE.SAVE_TO_GAME]: 'action',
};

/** The builds of a column by one of their counts; the latest and the hottest have no such ranking. */
export const buildRankByCount = (option: BD_SORT_TYPE, column: string) =>
  `r58_build_volume_timeline_rank_${COUNTS[option]}_${column}`;
