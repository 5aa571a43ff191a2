import { useContext } from 'react';

import { DUNGEON_MODES } from '@/core/enums/dungeon';
import { dropNulls } from '@/core/listOf';
import { useCursorPages } from '@/core/queries';
import type { CopyRecordPage } from '@/core/records/scores';

import { RoleIdContext } from './RoleIdContext';
import { forBoth, roleRequest } from './useRoleQuery';

const PAGE_SIZE = 20;

const MODE_LABELS = new Map<string, string>(DUNGEON_MODES);

export const gamemodeLabel = (gamemode = '') => MODE_LABELS.get(gamemode) ?? gamemode;

/**
 * The viewed role's runs, newest first, loaded when they are first shown. A page continues from the start of the run
 * before it.
 */
function useRuns(command: string, isShown: boolean) {
  const role = useContext(RoleIdContext);
  const { queryKey, fetch } = roleRequest<CopyRecordPage>(
    forBoth(command),
    role,
    { size: PAGE_SIZE },
    true,
  );
  return useCursorPages({
    cacheKey: queryKey,
    fetcher: async (cursor) => (await fetch({ last_start_time: cursor })) ?? {},
    rowsOf: (page) => dropNulls(page.fubens),
    cursorOf: ({ fubens, isend }) =>
      !isend && fubens && fubens.length >= PAGE_SIZE
        ? fubens.findLast(Boolean)?.start_time
        : undefined,
    idOf: (run) => run._id,
    enabled: isShown && !!role.roleId,
    // Loaded again at each visit, but not at each change of the kind.
    staleTime: Infinity,
    gcTime: 0,
  });
}

export const useGetScoreList = (isShown: boolean) => useRuns('fuben_list', isShown);

export const useGetDevilScoreList = (isShown: boolean) => useRuns('fuben_hellfire_list', isShown);
