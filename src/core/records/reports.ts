import type { EquipmentDetailItem } from './equipment';
import type { HolyRank } from './scores';

// Drop statistics and the daily and weekly reports. Times are Unix seconds, durations seconds.

export interface GemDropPeriod {
  start?: number;
  /** The period's last second. */
  end?: number;
  num?: number;
}

/** In any order. */
export type GemDropSeries = Partial<Record<'days' | 'weeks' | 'months', GemDropPeriod[] | null>>;

/** A source of legendary gems with today's count; module 1 is the key stones. */
export interface LegendModuleCount {
  moduleId: number;
  name?: string;
  num?: number;
}

export interface LegendModuleRecord {
  ts: number;
  /** The key stone used: 0 plain, 1 enhanced, 2 shining. */
  kind?: number;
  items?: { icon?: string; num?: number }[] | null;
}

/** Key stones used since the last five-star gem, and after how many one is guaranteed. */
export interface KeystoneCounters {
  flashStrengthCurNum?: number;
  flashStrengthMaxNum?: number;
  strengthCurNum?: number;
  strengthMaxNum?: number;
}

export interface LegendModuleRecordPage extends KeystoneCounters {
  records?: LegendModuleRecord[] | null;
  nextCursor?: number;
}

export interface Equipment3And4Row {
  id: string;
  /** 0 new, 1 seen. */
  status?: number;
  invInfo?: EquipmentDetailItem | null;
}

export interface Equipment3And4Page {
  rows?: Equipment3And4Row[] | null;
  total?: number;
  nextCursor?: number;
}

export interface TodayDropNum {
  /** Normal gems. */
  num?: number;
  legendGemNum?: number;
  orangeNum?: number;
  greenNum?: number;
}

export interface DailyNumericReport {
  dateTimestamp?: number;
  lvUpgrade?: number;
  godLvUpgrade?: number;
  offenseRatingUpgrade?: number;
}

export interface DamageTotals {
  cumulativeDamage?: number;
  /** Per run. */
  averageDamage?: number;
}

export interface DailyChallengeItem extends DamageTotals {
  /** 1 dungeon, 2 rift, 3 boss, 4 battleground. */
  gameplayType: number;
  times?: number;
  minTime?: number;
}

export interface DailyChallengeReport {
  items?: DailyChallengeItem[] | null;
}

export interface WeeklySeries {
  value?: number;
  days?: { start?: number; num?: number }[] | null;
}

export interface WeeklyNumericReport {
  offenseRating?: WeeklySeries | null;
  resonance?: WeeklySeries | null;
}

interface Compared {
  /** Change against the week before in hundredths of a per cent. */
  periodOnPeriod?: number;
}

export interface WeeklyIncomeItem extends Compared {
  /** 1 legendary items, 2 set items, 3 gems, 4 legendary gems, 5 essence. */
  goodsType: number;
  num?: number;
}

interface WeeklyPlay extends Compared {
  playTimes?: number;
}

export interface WeeklyRuns extends WeeklyPlay, DamageTotals {
  minGameCompletedTime?: number;
}

export interface WeeklyChallengeReport {
  /** `dungeonTimes` counts the runs of the most played dungeon. */
  dungeon?: (WeeklyRuns & { dungeonTimes?: number }) | null;
  elderRift?:
    (WeeklyPlay & { oneStarGems?: number; twoStarGems?: number; fiveStarGems?: number }) | null;
  hellfire?: WeeklyRuns | null;
  /** `rank` 0 = no match this week; a negative `subRank` = a rank without stars. */
  warSong?: (WeeklyPlay & DamageTotals & HolyRank & { rank?: number }) | null;
}

export interface WeeklyReportSummary {
  /** Five, the most important first. */
  tags?: string[] | null;
  /** Values are 0 to 100. */
  radar?: { name: string; value?: number }[] | null;
}
