import type { Skill } from './equipment';
import type { TimelineExtra } from './social';
import type { ActRewardGroup } from './welfare';

/** Records of the build-entry contest. */

export interface BdActStep {
  title: string;
  time: string | number;
}

/** The introduction that the contest's page shows; every part of it is optional. */
export interface BdActIntroCfg {
  topImgUrl?: string;
  rewardIntroImgUrl?: string;
  /** In time order; the results come out on the last one's day. */
  stepConfig?: BdActStep[];
  makeImgRule?: string[];
  voteRule?: string[];
  actRule?: string[];
}

export interface BdActConfig {
  startTime: string;
  endTime: string;
  dailyMakeImgTimes: number;
  introCfg: BdActIntroCfg;
  [field: string]: unknown;
}

export interface BdActCareerSkills {
  career: number | string;
  skills: Skill[];
}

export interface BdActCareerFuncTypes {
  career: number | string;
  functypeIds: (number | string)[];
}

export interface BdActFuncType {
  id: number | string;
  name: string;
  icon: string;
  /** Effect ids. */
  supportEffect: string[];
}

/** The player's own state in the contest. */
export interface BdActPersonInfo {
  /** A `FirstRewardStatus`. */
  firstRewardStatus?: number;
  /** Pictures that may still be made today. */
  residueImgTimes?: number;
  rewards?: ActRewardGroup[] | null;
}

/** An entry's choices, by the texts that the player sees. */
export interface BdActChoices {
  career: string;
  skill: string;
  type: string;
  effect: string;
}

/** The server stores it as a community post. */
export interface BdActEntry {
  columns: string[];
  media_url: { url: string; extra: { w: string; h: string } }[];
  media_type: number;
  content: string;
  extra: Pick<TimelineExtra, 'ipInfo' | 'content' | 'skillInfo'> & { topics: { name: string }[] };
}

export interface BdActBestItem {
  /** The entry's `message_id`. */
  _id: string;
  /** A BestItemType. */
  type: number;
  /** What the editors say about it. */
  comment?: string;
}
