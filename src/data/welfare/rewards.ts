import { gameItem } from '@/core/enums/welfare';
import { listOf } from '@/core/listOf';
import type { ActRewardGroup, ActRewardItem, WithReward } from '@/core/records/welfare';

/** Whether a reward with these item kinds has to be claimed for a game role. */
const hasGameItem = (kinds: readonly string[]) => gameItem.some((kind) => kinds.includes(kind));

export const needsRole = ({ items }: Partial<ActRewardGroup>) =>
  hasGameItem(listOf(items).map(({ itemtype }) => itemtype));

/** Lays each record's reward group over it. Without any groups there is nothing to show. */
export function joinRewards<Granting extends { rewardId: ActRewardGroup['groupid'] }>(
  records?: Granting[] | null,
  groups?: ActRewardGroup[] | null,
): WithReward<Granting>[] {
  const rewards = listOf(groups);
  if (!rewards.length) return [];
  return listOf(records).map((record) => ({
    ...record,
    ...rewards.find(({ groupid }) => groupid === record.rewardId),
  }));
}

export const groupPicture = ({ itemspic, items }: Partial<ActRewardGroup>) =>
  itemspic || items?.[0]?.itempic;

/** The amount on a day's or a task's tile. Only exactly 10000 is abbreviated. */
export const amountText = (count?: ActRewardItem['itemcount']) =>
  Number(count) === 10000 ? '1万' : String(count || 1);
