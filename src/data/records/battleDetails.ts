import { skipToken, useQuery } from '@tanstack/react-query';

import { dropNulls } from '@/core/listOf';
import type {
  CopyBattleDetail,
  HolyBattleDetail,
  UnionBattleDetail,
  ZaieBattleDetail,
} from '@/core/records/battles';
import { acceptedData } from '@/core/replyData';
import { basePost } from '@/core/request';

interface Details {
  dungeon: CopyBattleDetail;
  boss: CopyBattleDetail;
  holy: HolyBattleDetail;
  union: UnionBattleDetail;
  zaie: ZaieBattleDetail;
}

const COMMANDS: Record<keyof Details, string> = {
  dungeon: 'fuben_detail',
  boss: 'fuben_hellfire_detail',
  holy: 'score_daily_battle_record_detail',
  union: 'clan_clan_battle_detail',
  zaie: 'score_curse_tower_record_detail',
};

const NO_SUCH_RECORD = 701;

/** One battle with all its players. `data` is null when the server keeps no statistics of it; any other refusal is an error. */
export function useBattleDetail<Kind extends keyof Details>(kind: Kind, id?: string) {
  const url = COMMANDS[kind];
  const load = async () => {
    const reply = await basePost<Details[Kind] | null>({ url, data: { _id: id } });
    return reply?.code === NO_SUCH_RECORD ? null : dropNulls(acceptedData(reply));
  };
  return useQuery({ queryKey: [url, id], queryFn: id ? load : skipToken, gcTime: 0 });
}
