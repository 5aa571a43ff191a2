import { listOf } from '@/core/listOf';
import type { SeasonWeek, UnionInfo, UnionWeek, ZaieTowerWeek } from '@/core/records/guilds';

import { forBoth, useRoleQuery } from './useRoleQuery';

export const useUnionInfo = () => useRoleQuery<UnionInfo>(forBoth('clan_clan_info'));

/** `weeks` has the newest first, and is undefined until a reply has come. */
function useWeeks<Week extends SeasonWeek>(command: string) {
  const query = useRoleQuery<{ weeks?: Week[] | null }>(forBoth(command));
  const weeks =
    query.data === undefined
      ? undefined
      : listOf(query.data?.weeks).sort((a, b) => (b.weekNo ?? 0) - (a.weekNo ?? 0));
  return { ...query, weeks };
}

export const useUnionWeeks = () => useWeeks<UnionWeek>('clan_clan_battle_info');

export const useZaieTowerWeeks = () => useWeeks<ZaieTowerWeek>('score_curse_tower_info');
