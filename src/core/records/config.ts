/** An article or post that the editors keep on top, and when. */
export interface PinnedEntry {
  message_id: string;
  startTime?: string;
  endTime?: string;
}

/** What the editors pinned, until it expires. */
export interface PinnedEntries {
  articles: PinnedEntry[];
  news: PinnedEntry[];
}

/** Publishing is blocked during these time ranges. */
export interface UserPublishContentCfg {
  dateRange?: { startTime: string; endTime: string }[];
}

export interface GodSkillEntry {
  name: string;
  icon?: string;
  iconUrl?: string;
  desc?: string;
}

export type GodSkillMap = Record<string, GodSkillEntry>;

export interface GodSkillCfg {
  godskillType: GodSkillMap;
  godskillSkillList: GodSkillMap;
  godskillExtraSkill: GodSkillMap;
}

/** A column of the articles tab. */
export interface ColumnTab {
  _id: string;
  name: string;
  color?: string;
  /** "act" = a web page in place of a list. */
  kind?: string;
  link?: string;
  order: number;
}

/** The look of a season; an empty text keeps the built-in one. */
export interface BgTheme {
  bgColor: string;
  bgTabBar: string;
  bgHeader: string;
  topArrow: string;
  bottomArrow: string;
}

/** A picture with the page that it opens; an empty link opens none. */
export interface LinkedPicture {
  _id?: string;
  name?: string;
  imgUrl: string;
  link?: string;
}

export interface Banner {
  /** A CATEGORY. */
  category: string;
  picUrl: string;
  url: string;
}
