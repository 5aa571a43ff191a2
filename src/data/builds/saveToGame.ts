import { useQuery } from '@tanstack/react-query';

import { ECode } from '@/core/enums/replyCode';
import { listOf } from '@/core/listOf';
import { queryClient } from '@/core/queries';
import type { BdLogInfo } from '@/core/records/builds';
import type { ServerReply } from '@/core/records/serverReply';
import { textForPlayer } from '@/core/textForPlayer';

import { getBuildSlotList, saveBuildToGame, saveGodskillToGame } from './commands';
import { SAVE_HISTORY_KEY } from './saveHistory';

/** The two kinds of post that can be saved into the game. The player chooses a role for each of them. */
export type SavableKind = 'bdDetail' | 'mijiDetail';

const FAILED = '保存到游戏失败';

const slotListKey = (uid?: number) => ['getBuildSlotList', { uid }];

/** The places in the game that a role can keep a build in. */
export function useBuildSlotList(uid: number | undefined, enabled: boolean) {
  const { data, isError, isLoading, refetch } = useQuery({
    queryKey: slotListKey(uid),
    queryFn: async () => {
      const { code, message, data: reply } = await getBuildSlotList({ uid: uid! });
      if (!reply && code !== ECode.OK) throw new Error(message);
      return listOf(reply?.solts);
    },
    enabled: enabled && !!uid,
  });
  return { slots: data ?? [], isLoading, hasFailed: isError && !data, refetch };
}

/** Resolves to the reason of a failure, or to nothing. */
const failureOf = (reply: Promise<ServerReply<unknown>>) =>
  reply.then(
    ({ code, message }) => (code === ECode.OK ? undefined : message || FAILED),
    (error: unknown) => textForPlayer(error) || FAILED,
  );

/** `index` is the slot's position in the list, not its own number. Resolves to the reason of a failure. */
export async function saveBuild(record: { uid: number; buildid: string; index: number }) {
  const failure = await failureOf(saveBuildToGame(record));
  // Whatever the outcome: a save whose reply was lost may have been made.
  void queryClient.invalidateQueries({ queryKey: slotListKey(record.uid) });
  void queryClient.invalidateQueries({ queryKey: SAVE_HISTORY_KEY, exact: true });
  return failure;
}

/** The game applies the set later and reports the outcome by mail. Resolves to the reason of a failure. */
export const saveSecretSkills = (
  uid: number,
  messageId: string,
  { activedGodSkillList, extraGodSkillId }: BdLogInfo,
) => failureOf(saveGodskillToGame({ uid, activedGodSkillList, extraGodSkillId, messageId }));
