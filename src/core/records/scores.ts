import type { DropItem } from './roleData';

// A role's achievement records. Times are Unix seconds, durations seconds.

/** One dungeon or boss run in a list. */
export interface CopyRecord {
  _id: string;
  dungeon_icon?: string;
  dungeon_name?: string;
  /** "normal", "hell", "hell2" to "hell11", or a text to show. */
  gamemode?: string;
  member_num?: number;
  /** Also the paging cursor. */
  start_time: number;
  use_time?: number;
  isTheBest?: boolean;
  drop_inventory_list?: DropItem[] | null;
}

export interface CopyRecordPage {
  fubens?: CopyRecord[] | null;
  isend?: boolean;
}

export interface DevilBossRecord {
  /** The whole card, 339 by 120. */
  icon?: string;
  name: string;
  hasKilled?: boolean;
  /** Battle level. */
  attStr?: number;
  /** Ready to show, such as "02:31". */
  minKilledTime?: string;
  awardItems?: { icon?: string; hasObtained?: boolean }[] | null;
}

/** The furthest boss; without `gamemode` there is none. */
export interface DevilProgress extends Partial<DevilBossRecord> {
  gamemode?: string;
}

/** A place in the battleground's ladder. */
export interface HolyRank {
  icon?: string;
  /** Stars, 0 to 5. */
  subRank?: number;
  rankName?: string;
  score?: number;
}

export interface HolyBattleSummary extends HolyRank {
  totalCount?: number;
  /** 0 to 100. */
  winRate?: number;
}

export interface KillCounts {
  killCount?: number;
  deathCount?: number;
  assitCount?: number;
}

export interface HolyBattleRecord extends KillCounts {
  _id: string;
  isWin?: boolean;
  camp?: string;
  /** End of the match. */
  ts: number;
  isTheBest?: boolean;
  kda?: number;
}

export interface HolyBattlePage {
  items?: HolyBattleRecord[] | null;
  nextCursor?: number;
}

export interface RiftRecord {
  /** 0 = not ranked. */
  rank?: number;
  level?: number;
  costTime?: number;
  /** Share of players with a lower floor, 0 to 100. */
  surpassPercent?: number;
}

/** Each progress is 0 to 100. */
export type ExploreSummary = Partial<Record<'map' | 'monster' | 'fishing', { progress?: number }>>;

export interface ExploreCount {
  name: string;
  curNum?: number;
  maxNum?: number;
}

export interface ExploreDetail {
  map?: { name: string; icon?: string; progress?: number }[] | null;
  /** The three grades, lowest first. */
  monster?: ExploreCount[] | null;
  fishing?: ExploreCount[] | null;
}
