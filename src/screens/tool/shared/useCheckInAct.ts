import { useState } from 'react';

import { statusOf } from '@/components/status/CardStatus';
import { DAY_STAUTS } from '@/core/enums/welfare';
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
import { getSession } from '@/data/account/sessionState';
import { claimReward, useRunningClaims } from '@/data/welfare/claimReward';
import {
  buyItem,
  receiveAccumulateReward,
  receiveAllDayReward,
  receiveDayReward,
  reCheckIn,
} from '@/data/welfare/commands';
import { isMutedToday } from '@/data/welfare/noRemind';
import { useCheckInMonth } from '@/data/welfare/queries';
import { needsRole } from '@/data/welfare/rewards';
import { useCurrentRole } from '@/hooks/useCurrentRole';
import { useAppSelector } from '@/store/hooks';
import { getAvatarError } from '@/store/slices/user';

import { useToday } from './useToday';

const CLAIM = { toast: '奖励已发放', title: '' };
const PURCHASE = {
  toast: '兑换成功',
  title: '奖励兑换成功',
  lostText: '兑换失败',
  isPurchase: true,
};

const ALL_DAYS = 'all days';
const tierKey = ({ day }: AccumulatedTier) => `tier ${day}`;
/** Goods can be bought again as soon as their limit shows that a lost purchase was booked. */
const goodsKey = ({ id, hadBuy }: CheckInShopItem) => `goods ${id} ${hadBuy}`;

/** One month (1 to 12) of the check-in, its claims, and the result of the latest one. */
export function useCheckInAct(year: number, month: number) {
  const query = useCheckInMonth(year, month, useToday());
  const running = useRunningClaims();
  const uid = useCurrentRole('score')?.uid;
  const hasRoleError = !!useAppSelector(getAvatarError);
  const [rewards, setRewards] = useState({
    list: [] as ActRewardGroup[],
    title: '',
    isOpen: false,
  });

  /** Whether there is a role to deliver to; if not, the player is told. */
  const checkRole = () => {
    if (uid) return true;
    if (getSession().isLoadingRoles) showToast('角色数据加载中，请稍后再试');
    else showToast(hasRoleError ? '角色数据获取异常，请稍后再试' : '您还没有角色，请先绑定角色');
    return false;
  };
  const canReceive = (reward: Partial<ActRewardGroup>) => !needsRole(reward) || checkRole();

  const claim = (
    key: string,
    send: () => Promise<ServerReply<ClaimResult>>,
    { toast, title, ...rest }: typeof CLAIM | typeof PURCHASE = CLAIM,
  ) =>
    claimReward({
      key,
      send,
      ...rest,
      onAccepted: async (list) => {
        if (!list.length) return;
        showToast(toast);
        if (await isMutedToday()) return;
        // Of two claims that end together, neither hides the other's rewards.
        setRewards((shown) => ({
          list: shown.isOpen ? [...shown.list, ...list] : list,
          title,
          isOpen: true,
        }));
      },
    });
  const roleFor = (reward: Partial<ActRewardGroup>) => (needsRole(reward) ? uid : undefined);

  return {
    // After a failed reload the old month would still offer what was just claimed.
    actInfo: query.isError ? undefined : query.data,
    status: statusOf(query),
    loading: query.isFetching,
    refresh: () => void query.refetch(),
    rewards,
    isRewardOpen: rewards.isOpen,
    onRewardClose: () => setRewards((shown) => ({ ...shown, isOpen: false })),
    checkRole,
    canReceive,
    isClaimingAll: running.includes(ALL_DAYS),
    isClaimingDay: ({ date, status }: CheckInDay) =>
      running.includes(date) || (status === DAY_STAUTS.YES && running.includes(ALL_DAYS)),
    isClaimingTier: (tier: AccumulatedTier) => running.includes(tierKey(tier)),
    isBuying: (goods: CheckInShopItem) => running.includes(goodsKey(goods)),
    onAccept: (day: WithReward<CheckInDay>) =>
      !!day.date &&
      canReceive(day) &&
      claim(day.date, () => receiveDayReward({ date: day.date, uid: roleFor(day) })),
    onAcceptAll: () => checkRole() && claim(ALL_DAYS, () => receiveAllDayReward({ uid })),
    onAcceptTier: (tier: WithReward<AccumulatedTier>) =>
      canReceive(tier) &&
      claim(tierKey(tier), () => receiveAccumulateReward({ day: tier.day, uid: roleFor(tier) })),
    onBuy: (goods: WithReward<CheckInShopItem>) =>
      claim(goodsKey(goods), () => buyItem({ id: goods.id, uid: roleFor(goods) }), PURCHASE),
    onMakeUp: (date: string) =>
      claimReward({
        key: date,
        send: () => reCheckIn({ date }),
        onAccepted: () => showToast('补签成功'),
        lostText: '补签失败',
        refusedText: '补签失败',
      }),
  };
}

export type CheckInAct = ReturnType<typeof useCheckInAct>;
