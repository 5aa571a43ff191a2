import { createContext, use } from 'react';

import type { BattleGroup } from '@/core/records/battles';

enum HURT_SORT_TYPE {
  AVG_HURT_DESC = 1,
  AVG_HURT_ESC = 2,
  HURT_SCALE_DESC = 3,
  HURT_SCALE_ESC = 4,
}

export const DEFAULT_SORT_TYPE = HURT_SORT_TYPE.HURT_SCALE_DESC;

export const HURT_SORT_TYPE_TEXT: Record<HURT_SORT_TYPE, string> = {
  [HURT_SORT_TYPE.AVG_HURT_DESC]: '平均伤害降序',
  [HURT_SORT_TYPE.AVG_HURT_ESC]: '平均伤害升序',
  [HURT_SORT_TYPE.HURT_SCALE_DESC]: '伤害占比降序',
  [HURT_SORT_TYPE.HURT_SCALE_ESC]: '伤害占比升序',
};

const ORDERS = {
  [HURT_SORT_TYPE.AVG_HURT_DESC]: { field: 'damage_average', sign: -1 },
  [HURT_SORT_TYPE.AVG_HURT_ESC]: { field: 'damage_average', sign: 1 },
  [HURT_SORT_TYPE.HURT_SCALE_DESC]: { field: 'damage_percent', sign: -1 },
  [HURT_SORT_TYPE.HURT_SCALE_ESC]: { field: 'damage_percent', sign: 1 },
} as const;

/** The order of all player lists of one battle, on the screen and in its share picture. */
export const SortTypeContext = createContext<{
  sortType: HURT_SORT_TYPE;
  updateType: (type: HURT_SORT_TYPE) => void;
}>({ sortType: DEFAULT_SORT_TYPE, updateType: () => {} });

/** The players of all groups as one list in the page's order. Ties keep the server's order. */
export function useSortGroups(groups?: BattleGroup[] | null) {
  const { field, sign } = ORDERS[use(SortTypeContext).sortType];
  return (groups ?? [])
    .flatMap((group) => group.avatars ?? [])
    .sort((a, b) => sign * ((a[field] ?? 0) - (b[field] ?? 0)));
}
