// Times are Unix seconds.

export interface CurseTowerTip {
  icon?: string;
  /** Colour markup. */
  desc?: string;
}

export interface UnionInfo {
  /** Empty or missing = no guild. */
  name?: string;
  /** 1 adventurers, 2 shadow society, 3 Zanthe. */
  type?: number;
  chairMan?: { feature?: string; name?: string } | null;
  memNum?: number;
  maxNum?: number;
  /** Of a shadow society. */
  level?: number;
  /** Weeks of rule of a Zanthe guild. */
  weekNum?: number;
  curseTowerNum?: number;
  curseTowerTips?: CurseTowerTip[] | null;
}

export interface UnionBattle {
  _id: string;
  name?: string;
  /** 1 = won. */
  result?: number;
  score?: number;
  participated?: boolean;
  destroyTowerNum?: number;
  killNum?: number;
}

export interface UnionMatch {
  time?: number;
  /** 1 to come, 2 played. */
  state?: number;
  participated?: boolean;
  opponentName?: string;
  /** 1 = won. */
  result?: number;
  score?: number;
  matchList?: UnionBattle[] | null;
}

export interface SeasonWeek {
  weekNo?: number;
  /** Ready to show. */
  startDate?: string;
  endDate?: string;
}

export interface UnionWeek extends SeasonWeek {
  /** 0 not registered, 1 registering, 2 in progress, 3 finished. */
  state?: number;
  /** The outcome of a finished week. */
  result?: string;
  firstMatch?: UnionMatch | null;
  finalMatch?: UnionMatch | null;
}

export interface ZaieTowerRecord {
  _id: string;
  /** "first" or "final". */
  stage?: string;
  ts?: number;
  opponentName?: string;
  isWin?: boolean;
}

export interface ZaieTowerWeek extends SeasonWeek {
  items?: ZaieTowerRecord[] | null;
}
