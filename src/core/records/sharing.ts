export type SharedDataKind = 'fuben' | 'hellfire' | 'warSong' | 'equipment';

/** What an account shares with the daily boards. A flag is on when it is 1. */
export interface DailyRankSwitch extends Record<SharedDataKind, number> {
  /** The main switch. */
  dailyReport: number;
  /** The roles whose data is shared. */
  uids?: number[] | null;
}
