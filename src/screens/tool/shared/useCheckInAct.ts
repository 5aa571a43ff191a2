import { useState } from 'react';

import { statusOf } from '@/components/status/CardStatus';
import type { ServerReply } from '@/core/records/serverReply';
import type {
  AccumulatedTier,
  ActRewardGroup,
  CheckInDay,
  CheckInShopItem,
  ClaimResult,
  WithReward,
} from '@/core/records/welfare';
import { showToast } from '@/core/toast';
import {
  buyItem,
  receiveAccumulateReward,
  receiveAllDayReward,
  receiveDayReward,
} from '@/data/welfare/commands';
import { isMutedToday } from '@/data/welfare/noRemind';
import { refreshCheckIn, useCheckInMonth } from '@/data/welfare/queries';
import { needsRole } from '@/data/welfare/rewards';
import { sendClaim } from '@/data/welfare/sendClaim';
import { useOneAtATime } from '@/hooks/useOneAtATime';

import { useToday } from './useToday';

interface ClaimTexts {
  toast?: string;
  title?: string;
  lost?: string;
}

const PURCHASE_TEXTS: ClaimTexts = { toast: '兑换成功', title: '奖励兑换成功', lost: '兑换失败' };

/** One month (1 to 12) of the check-in, its claims, and the result of the latest one. */
export function useCheckInAct(year: number, month: number) {
  const query = useCheckInMonth(year, month, useToday());
  const { run, isBusyWith } = useOneAtATime();
  const [rewards, setRewards] = useState({ list: [] as ActRewardGroup[], title: '' });
  const [isRewardOpen, setIsRewardOpen] = useState(false);

  const showReward = async (list: ActRewardGroup[], texts?: ClaimTexts) => {
    if (!list.length) return;
    showToast(texts?.toast ?? '奖励已发放');
    if (await isMutedToday()) return;
    setRewards({ list, title: texts?.title ?? '' });
    setIsRewardOpen(true);
  };

  // Stays busy through the reload: until then the tile still looks claimable.
  const claim = (key: string, send: () => Promise<ServerReply<ClaimResult>>, texts?: ClaimTexts) =>
    run(async () => {
      const list = await sendClaim(send(), texts?.lost);
      if (list) await Promise.all([showReward(list, texts), refreshCheckIn()]);
    }, key);

  const roleFor = (reward: Partial<ActRewardGroup>, uid?: number) =>
    needsRole(reward) ? uid : undefined;

  return {
    // After a failed reload the old month would still offer what was just claimed.
    actInfo: query.isError ? undefined : query.data,
    status: statusOf(query),
    loading: query.isFetching,
    refresh: refreshCheckIn,
    rewards,
    isRewardOpen,
    onRewardClose: () => setIsRewardOpen(false),
    isClaimingAll: isBusyWith('all'),
    isBuying: (goods: CheckInShopItem) => isBusyWith(`goods ${goods.id}`),
    onAccept: (day: WithReward<CheckInDay>, uid?: number) =>
      claim(day.date, () => receiveDayReward({ date: day.date, uid: roleFor(day, uid) })),
    onAcceptAll: (uid: number) => claim('all', () => receiveAllDayReward({ uid })),
    onAcceptTier: (tier: WithReward<AccumulatedTier>, uid?: number) =>
      claim(`tier ${tier.day}`, () =>
        receiveAccumulateReward({ day: tier.day, uid: roleFor(tier, uid) }),
      ),
    onBuy: (goods: WithReward<CheckInShopItem>, uid?: number) =>
      claim(
        `goods ${goods.id}`,
        () => buyItem({ id: goods.id, uid: roleFor(goods, uid) }),
        PURCHASE_TEXTS,
      ),
  };
}
