import type { HolyRank, KillCounts } from './scores';

// The details of runs and matches. Times are Unix seconds, durations seconds.

export interface DamageShare {
  /** Of a skill. */
  icon?: string;
  damage?: number;
  /** 0 to 100. */
  damage_percent?: number;
}

export interface BattlePlayer extends KillCounts {
  uid: number;
  name?: string;
  feature?: string;
  lv?: number;
  godLv?: number;
  careerId?: number;
  isTheBest?: boolean;
  damage?: number;
  /** Per second. */
  damage_average?: number;
  /** Share of the side's damage, 0 to 100. */
  damage_percent?: number;
  damage_detail?: {
    skill_damage?: DamageShare[] | null;
    gem_damage?: DamageShare | null;
    other_damage?: DamageShare | null;
  } | null;

  // Only against other players, like the kill counts.
  kda?: number;
  spiritSkillIcon?: string;
  spiritNum?: number;
  towersDefenceNum?: number;
  towersOccupyNum?: number;
}

export interface BattleGroup {
  avatars?: BattlePlayer[] | null;
}

export interface BattleSide {
  groups?: BattleGroup[] | null;
}

export interface CopyBattleDetail {
  /** The header's background. */
  dungeon_icon?: string;
  dungeon_name?: string;
  /** Ready to show. */
  gamemode?: string;
  member_num?: number;
  start_time?: number;
  use_time?: number;
  combat_detail?: BattleSide | null;
}

/** A match of attackers against defenders, as one of its players sees it. */
export interface SiegeDetail {
  isWin?: boolean;
  use_time?: number;
  /** End of the match. */
  ts?: number;
  /** "攻方" or "守方". */
  camp?: string;
  attack_num?: number;
  defense_num?: number;
  combat_detail?: { attack?: BattleSide | null; defense?: BattleSide | null } | null;
}

/** Rank and score are those after the match. */
export interface HolyBattleDetail extends SiegeDetail, HolyRank {
  add_score?: number;
}

export interface ZaieBattleDetail extends SiegeDetail {
  /** "first" or "final". */
  stage?: string;
}

export interface UnionBattleSide extends BattleSide, KillCounts {
  isWin?: boolean;
  num?: number;
  /** 0 to 1; the third is the inner tower. */
  tower1HpPercent?: number;
  tower2HpPercent?: number;
  tower3HpPercent?: number;
}

export interface UnionBattleDetail {
  use_time?: number;
  participated?: boolean;
  combat_detail?: { self?: UnionBattleSide | null; enemy?: UnionBattleSide | null } | null;
}
