/*
 * Offers a reward for sharing once a week. Finishing a share marks the week in the player's
 * wallet, and the reward command then pays under a key for that week. It refuses just the unshared
 * state itself; a second claim passes on to `grant`, which knows the key.
 */
import { CODE_CHECKIN_CAN_NOT_REWARD, REWARD_STAUTS } from '../../../src/core/enums/welfare';
import type { WeekShareInfo } from '../../../src/core/records/welfare';
import type { World } from '../../world/types';
import { thisWeek } from '../../world/welfare/calendar';
import { rewardGroup } from '../../world/welfare/rewards';
import { emptyWallet, grant, walletOf, type Wallet } from '../../world/welfare/wallet';
import { ok, refuse, withPlayer, type Commands } from '../command';

const rewards = (world: World) => [
  rewardGroup(world, 'week-share', { gold: 10000, dust: 20, card: 1 }),
];
/**
 * With the week in the key, the reward opens again each week.
 */
const claimKey = () => `share/${thisWeek()}`;

/**
 * The claim is tested first, since a claimed week is still a shared one.
 */
function status({ claimed, sharedWeeks }: Wallet) {
  if (claimed.has(claimKey())) return REWARD_STAUTS.GET;
  return sharedWeeks.has(thisWeek()) ? REWARD_STAUTS.YES : REWARD_STAUTS.NO;
}

export const weekShareCommands: Commands = {
  week_share_atv_get: ({ world, player }) =>
    ok({
      id: 'web_week_share_act',
      title: '每周分享一次社区',
      status: status(player ? walletOf(world, player) : emptyWallet()),
      rewards: rewards(world),
      shareContent: '来Tarnel看配装、查战绩，每天还有福利可领 https://tarnel.example/community',
    } satisfies WeekShareInfo),

  week_share_atv_finish({ world, body, player }) {
    world.control.note('share', 'week_share_atv_finish', body);
    // A guest's share is noted but earns nothing. Sharing twice in a week leaves the set as it
    // was.
    if (player) walletOf(world, player).sharedWeeks.add(thisWeek());
    return ok();
  },

  week_share_atv_reward: withPlayer(({ world, body, player }) =>
    status(walletOf(world, player)) === REWARD_STAUTS.NO
      ? refuse(CODE_CHECKIN_CAN_NOT_REWARD, '本周还未分享')
      : grant(world, player, { key: claimKey(), rewards: rewards(world), uid: body.uid }),
  ),
};
