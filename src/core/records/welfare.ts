import type { RuleSection } from './rules';

/** An activity of the app itself, as the shared configuration lists it. */
export interface AppActivity {
  id: string;
  name: string;
  /** URL of a picture. */
  icon: string;
  desc?: string;
  /** The route that it opens. */
  screen: string;
  /** When it counts as new; anything else: never. */
  redRule?: 'day' | 'once' | (string & {});
  needLogin?: boolean;
}

export interface ActRewardItem {
  itemid?: number | string;
  /** One of `appItemTypes` or `gameItem`. */
  itemtype: string;
  itemname?: string;
  itempic?: string;
  itemcount?: number | string;
  itemdesc?: string;
  /** Validity in seconds; -1 is permanent. */
  during?: number;
}

export interface ActRewardGroup {
  groupid: number | string;
  items?: ActRewardItem[] | null;
  /** A picture of the whole group, shown in place of its first item's. */
  itemspic?: string;
}

/** A day, tier or goods with the fields of its reward group, if the reply holds that group. */
export type WithReward<Granting> = Granting & Partial<ActRewardGroup>;

export interface CheckInDay {
  /** "YYYY-MM-DD", local time. */
  date: string;
  /** `DAY_STAUTS`. */
  status: number;
  rewardId: ActRewardGroup['groupid'];
}

export interface AccumulatedTier {
  /** Check-ins needed in one week. */
  day: number;
  /** `REWARD_STAUTS`. */
  status: number;
  rewardId: ActRewardGroup['groupid'];
}

export interface CheckInShopItem {
  id: number | string;
  rewardId: ActRewardGroup['groupid'];
  price?: number;
  limit?: number;
  hadBuy?: number;
}

export interface CheckInActInfo {
  checkInReward?: CheckInDay[] | null;
  accumulatedReward?: AccumulatedTier[] | null;
  rewards?: ActRewardGroup[] | null;
  shopItems?: CheckInShopItem[] | null;
  /** Make-up cards held. */
  buqinCard?: number;
  /** Points held. */
  coinNum?: number;
  accumulateWeek?: number;
  accumulateAll?: number;
  banner?: string;
  rules?: RuleSection[] | null;
}

/** The reply to any claim. */
export interface ClaimResult {
  rewards?: ActRewardGroup[] | null;
}

export interface WeekShareInfo {
  id: string;
  title?: string;
  /** `REWARD_STAUTS`. */
  status: number;
  rewards?: ActRewardGroup[] | null;
  /** A sentence followed by one link. */
  shareContent?: string;
}

export interface Invitee {
  userinfo?: { headurl?: string; nickname?: string; signature?: string } | null;
}

export interface InviteTier extends ActRewardGroup {
  inviteNum?: number;
  hasObtain?: boolean;
}

export interface InviteInfo {
  code?: string;
  count?: number;
  invitees?: Invitee[] | null;
  rewards?: InviteTier[] | null;
  lackInviteNum?: number;
  nextRewardName?: string;
  /** Milliseconds or a date text. */
  startTime?: number | string;
  endTime?: number | string;
  client?: {
    banner?: string;
    shareUrl?: string;
    rules?: RuleSection[] | null;
    codeDesc?: RuleSection[] | null;
    inviteDesc?: RuleSection[] | null;
  } | null;
}

export interface GameActivity {
  title: string;
  icon?: string;
  /** Unix seconds. */
  endTime?: number;
  rewards?: { icon?: string }[] | null;
}

/** The period after which an in-game reward resets. */
export type RewardMetric = 'day' | 'week' | 'month';

export interface GameRewardItem {
  /** Items of one key form one group. */
  key: string;
  title: string;
  metric: RewardMetric;
  obtain?: number;
  total?: number;
  rewards?: { icon?: string; obtain?: boolean }[] | null;
  /** With the type "sub", the group's first item heads the others. */
  client?: { highlight?: boolean; type?: string; tag?: string } | null;
}

export interface GameRewardProgress {
  items?: GameRewardItem[] | null;
  /** True once the player has dismissed the developers' note. */
  showNotify?: boolean;
}

export interface PlayTypeSetting {
  key: string;
  title: string;
  metric: RewardMetric;
  /** Tracked in the memo. */
  enable?: boolean;
}
