/** An event of the game that the app gives an entry on the articles home. */
export interface SpecialTopicConfig {
  title: string;
  hide?: boolean;
  hideTitle?: boolean;
  /** The route that the entry opens. */
  screen: string;
  /** Shared configuration key of the event's page. */
  configKey: string;
  category: string;
  column: string;
  actType: string;
  /** Picture addresses by the number of entries shown. */
  background?: Record<string, string>;
  foreground?: string;
  endTime?: string;
  /** Source of the expression that a post's text must match to count as one of the event. */
  matchKey?: string;
  defaultContent?: string;
}

export interface SpecialTopicTag {
  /** Article column. */
  _id: string;
  name: string;
  /** "act": a web page at `link` in place of an article column. */
  kind?: string;
  link?: string;
}

/** What an event's page shows. */
export interface SpecialPageConfig {
  name?: string;
  banner?: string;
  rewards?: { icon: string; num: string | number }[];
  rules?: { title?: string; desc: string[] }[];
  rulesTitle?: string;
  tags?: SpecialTopicTag[];
}

/** The recruitment event is configured as one record, entry and page together. */
export interface ZyzmConfig
  extends
    SpecialPageConfig,
    Partial<
      Pick<SpecialTopicConfig, 'category' | 'column' | 'actType' | 'matchKey' | 'defaultContent'>
    > {
  entryBackground?: string;
  entryForeground?: string;
}

export type SpecialPageParams = Pick<
  SpecialTopicConfig,
  'configKey' | 'category' | 'column' | 'actType'
>;
