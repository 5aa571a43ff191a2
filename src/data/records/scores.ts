import { useContext, useEffect } from 'react';

import { queryClient, useCursorPages } from '@/core/queries';
import type { BattleRankItem, BoardPage } from '@/core/records/boards';
import type { DevilLevel } from '@/core/records/roleData';
import type {
  DevilBossRecord,
  DevilProgress,
  ExploreDetail,
  ExploreSummary,
  HolyBattleRecord,
  HolyBattleSummary,
  RiftRecord,
} from '@/core/records/scores';
import { basePost } from '@/core/request';
import { useAppDispatch } from '@/store/hooks';
import { setDevilLevel, setDevilLevelList } from '@/store/slices/score';

import { RoleIdContext, type ViewedRole } from './RoleIdContext';
import {
  forBoth,
  roleRequest,
  useRoleQuery,
  type CommandPair,
  type RoleQueryOptions,
} from './useRoleQuery';

const scoreCommand = (name: string): CommandPair => ({
  my: `score_my_${name}`,
  other: `score_other_${name}`,
});

export const useSimpleExplore = (options?: RoleQueryOptions) =>
  useRoleQuery<ExploreSummary>(scoreCommand('explore_collection_statistics'), options);

export const useExplore = (role: ViewedRole) =>
  useRoleQuery<ExploreDetail>(scoreCommand('explore_collection_detail'), { role });

export const useDailyBattle = () =>
  useRoleQuery<HolyBattleSummary>(scoreCommand('daily_battle_record'));

export const useRiftRecord = () =>
  useRoleQuery<RiftRecord>(scoreCommand('pinnacle_creater_rift_record'));

/** The furthest boss that the role has reached. */
export const useBestDevilChallenge = () =>
  useRoleQuery<DevilProgress>(forBoth('score_highest_hellfire_reliquary_boss'));

/** The boss difficulties. Each new list goes into the score slice, with its last unlocked one chosen. */
export function useDevilLevels(role: ViewedRole) {
  const dispatch = useAppDispatch();
  const query = useRoleQuery<{ levels?: DevilLevel[] | null }>(scoreCommand('difficulty_levels'), {
    role,
  });
  const { data } = query;
  useEffect(() => {
    if (data === undefined) return;
    const levels = data?.levels ?? [];
    const chosen = levels.filter(({ isUnlock }) => isUnlock).at(-1) ?? levels[0];
    dispatch(setDevilLevelList(levels));
    if (chosen) dispatch(setDevilLevel(chosen));
  }, [data, dispatch]);
  return query;
}

export const useDevilChallenge = (role: ViewedRole, level: number | undefined) =>
  useRoleQuery<{ bosses?: DevilBossRecord[] | null }>(scoreCommand('hellfire_reliquary_record'), {
    role,
    params: { level },
    enabled: typeof level === 'number',
  });

/** A list that the server pages by `nextCursor`. A page without data is a failed page. */
function useScorePages<Row>(
  command: string,
  role: ViewedRole,
  params: object,
  { enabled = true, idOf }: { enabled?: boolean; idOf?: (row: Row) => string } = {},
) {
  const { queryKey, fetch } = roleRequest<BoardPage<Row>>(scoreCommand(command), role, params);
  return useCursorPages({
    cacheKey: queryKey,
    fetcher: async (cursor) => {
      const page = await fetch({ cursor });
      if (!page) throw new Error(`${command} came without data`);
      return page;
    },
    rowsOf: (page) => page.items,
    cursorOf: (page) => page.nextCursor,
    idOf,
    enabled: enabled && !!role.roleId,
  });
}

const BOARDS = {
  devil: 'stable_team_boss_battle_rank',
  holy: 'daily_battle_rank',
  rift: 'pinnacle_creater_rift_rank',
};

export type BattleRankType = keyof typeof BOARDS;

export function useBattleRank(role: ViewedRole, rankType: BattleRankType, mode = 0) {
  const board = useScorePages<BattleRankItem>(
    BOARDS[rankType],
    role,
    { limit: 50, ...(rankType !== 'devil' && { mode }) },
    { enabled: rankType in BOARDS },
  );
  return { ...board, selfItem: board.data?.pages[0]?.selfItem ?? undefined };
}

export const useHolyBattleRecord = (isShown: boolean) =>
  useScorePages<HolyBattleRecord>(
    'daily_battle_record_list',
    useContext(RoleIdContext),
    { limit: 20 },
    { enabled: isShown, idOf: (match) => match._id },
  );

const TOP_GEAR_ENTRY = forBoth('statistics_3and4inv_reddot');

/** Whether top-grade drops wait to be seen. For the player's own role only. */
export const use3And4Entry = () => useRoleQuery<{ reddot?: boolean }>(TOP_GEAR_ENTRY);

/** Hides the badge at once. If the server doesn't get the command, its next reply brings the badge back. */
export function clear3And4RedDot(uid: number) {
  const { queryKey } = roleRequest(TOP_GEAR_ENTRY, { roleId: uid, type: 'my' });
  void queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, { reddot: false });
  basePost({ url: 'statistics_3and4inv_reddot_set', data: { uid } }).catch(() => {});
}
