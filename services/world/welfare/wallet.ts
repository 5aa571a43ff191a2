import {
  CODE_CHECKIN_CAN_NOT_REWARD,
  CODE_CHECKIN_HAS_GET,
  gameItem,
} from '../../../src/core/enums/welfare';
import type { ServerReply } from '../../../src/core/records/serverReply';
import type { ActRewardGroup, ActRewardItem, ClaimResult } from '../../../src/core/records/welfare';
import { domainData } from '../domainData';
import { unlockOrnament } from '../ornaments';
import type { Player, World } from '../types';

export interface Wallet {
  points: number;
  /** Make-up cards. */
  cards: number;
  /** The dates with a check-in, "YYYY-MM-DD". */
  checkIns: Set<string>;
  /** The Mondays of the weeks in which the player shared something. */
  sharedWeeks: Set<string>;
  /** The keys of everything that was granted. */
  claimed: Set<string>;
  /** Accounts that entered this one's invite code. */
  invitees: string[];
  /** The developers' note on the reward memo was dismissed. */
  hasReadNote: boolean;
}

export const emptyWallet = (): Wallet => ({
  points: 0,
  cards: 0,
  checkIns: new Set(),
  sharedWeeks: new Set(),
  claimed: new Set(),
  invitees: [],
  hasReadNote: false,
});

export const walletOf = (world: World, player: Player): Wallet =>
  domainData(world, `wallet-${player.aid}`, emptyWallet);

interface Claim {
  /** Names what is claimed, such as "day/2026-06-11": each key is granted once. */
  key: string;
  rewards: ActRewardGroup[];
  /** The role that gets the game items. */
  uid?: unknown;
}

function credit(world: World, player: Player, item: ActRewardItem): void {
  const wallet = walletOf(world, player);
  if (item.itemtype === 'COIN') wallet.points += Number(item.itemcount);
  if (item.itemtype === 'ACT_ITEM') wallet.cards += Number(item.itemcount);
  if (item.itemtype === 'ORNAMENTS_ITEM') {
    const days = item.during && item.during > 0 ? item.during / 86_400 : undefined;
    unlockOrnament(world, player, Number(item.itemid), { days });
  }
}

/** Every claim and purchase goes through here. Returns the command's reply. */
export function grant(
  world: World,
  player: Player,
  { key, rewards, uid }: Claim,
): ServerReply<ClaimResult> {
  const { claimed } = walletOf(world, player);
  if (claimed.has(key)) return { code: CODE_CHECKIN_HAS_GET, message: '奖励已领取' };

  const items = rewards.flatMap((group) => group.items ?? []);
  const needsRole = items.some(({ itemtype }) => gameItem.some((kind) => kind === itemtype));
  if (needsRole && !player.roles.some((role) => role.uid === uid)) {
    return { code: CODE_CHECKIN_CAN_NOT_REWARD, message: '请先绑定角色' };
  }

  claimed.add(key);
  for (const item of items) credit(world, player, item);
  return { code: 200, data: { rewards } };
}
