/** A row of the warband, battleground or rift board; each board fills its own fields. */
export interface BattleRankItem {
  rank: number;
  /** The role's name, or the warband's. */
  name?: string;
  headImage?: string;
  /** Seconds; warband and rift. */
  costTime?: number;
  // Warband
  captainName?: string;
  levelName?: string;
  bossName?: string;
  // Rift
  level?: number;
  // Battleground
  score?: number;
  rankName?: string;
  /** 0 to 100. */
  winRate?: number;
}

export interface BoardPage<Row> {
  items?: Row[] | null;
  selfItem?: Row | null;
  nextCursor?: number;
}

export type DailyRankType =
  | 'orangeNum'
  | 'greenNum'
  | `${'fuben' | 'hellfire' | 'warSong'}${'Times' | 'Damage' | 'AverageDamage'}`;

export interface DailyRankItem {
  /** -1 in `selfItem` = not on the board. */
  rank: number;
  /** Missing for a player without an account in the app. */
  appuid?: number;
  headImage?: string;
  name?: string;
  score?: number;
}

export interface DailyRankPage extends BoardPage<DailyRankItem> {
  /** Unix seconds. */
  updateTime?: number;
}
