import type { NavigatorScreenParams } from '@react-navigation/native';

import type { UserProfile } from '@/core/records/account';
import type { CollectionKind, RoleAttr, RoleDataType } from '@/core/records/roleData';
import type { RuleGuide, RuleSection } from '@/core/records/rules';
import type { CommentRecord, TimelineItem, TimelineMedia } from '@/core/records/social';
import type { SpecialPageParams } from '@/core/records/specialTopic';
import type { Invitee } from '@/core/records/welfare';
import type { RouteName, TabName } from '@/core/routes';

/** The role that a report is about, and its owner. */
interface ReportParams {
  uid?: number;
  appuid?: number;
  type?: 'my' | 'other';
}

interface DetailParams {
  id: string;
  showComment?: boolean;
  /** The comment that a notification is about. Read it through `asTargetComment`. */
  targetComment?: unknown;
}

/** The parameters of the screens that show one comment with its replies. */
interface ThreadParams {
  comment: CommentRecord;
  /** The item that the comment belongs to. */
  messageId: string;
  /** The reply that a notification is about. */
  targetComment?: unknown;
}

export interface ComposerParams {
  content?: string;
  actId?: string;
  actType?: string;
  /** The post to repost. */
  newsItem?: TimelineItem;
  /** Comma-separated picture addresses. */
  imgs?: string;
  videoUrl?: string;
}

interface ShowPicsParams {
  pics: TimelineMedia[];
  defaultIndex?: number;
  /** Offers to delete a picture; the opener is notified on the event bus. */
  canDelete?: boolean;
  /** Offers to save and share instead. */
  canShare?: boolean;
  type?: 'image' | 'video';
}

export interface PreviewImage {
  url: string;
  /** In pixels, also as text. */
  extra?: { w?: string | number; h?: string | number };
}

interface RecordsOwner {
  uid: number;
  appuid?: number;
  userType: 'my' | 'other';
}

export type ExploreSection = 'map' | 'monster' | 'fish';

interface BattleParams {
  /** The battle's `_id`. */
  id: string;
  /** The role whose records the battle was opened from. */
  uid?: number;
}

/** The routes that take parameters. With `| undefined` a route also opens without them. */
interface ParamsByRoute {
  // Shell and roles
  drawerScreen: NavigatorScreenParams<{ Main: NavigatorScreenParams<TabParamList> }> | undefined;
  webviewScreen: { url: string; title?: string };
  imagePreviewScreen: { pics: PreviewImage[]; defaultIndex?: number };
  iconPreviewScreen: { gallery?: boolean } | undefined;
  bindAvatarScreen: { serverName?: string; hostNum?: number | string } | undefined;

  // Community
  newsDetailScreen: DetailParams;
  newsCommentsScreen: ThreadParams;
  addNewsScreen: ComposerParams | undefined;
  showPicsScreen: ShowPicsParams;
  topicScreen: { topicName: string };

  // Articles
  articleDetailScreen: DetailParams & {
    /** Shows the stored copy of the player's own article that is still under review. */
    needReview?: boolean;
  };
  articleCommentDetailScreen: ThreadParams;

  // Builds: lists and rankings
  bdTopScreen: { careerId?: number } | undefined;
  bdHotScreen: { column?: string; id?: string | number };
  petHotScreen: { column?: string; id?: string | number; career?: number };

  // Builds: detail and creation
  bdDetailScreen: DetailParams & { isTop?: boolean };
  mijiDetailScreen: DetailParams;
  bdCommentsScreen: ThreadParams;
  bdPreviewScreen: { buildId?: string };
  /** The role to share, and one of its equipment libraries. */
  createBDScreen: { uid?: string | number; gameIndex?: string | number } | undefined;

  // Records: role sheet and lists
  skillDetailScreen: { roleAttr?: RoleAttr };
  collectionListScreen: {
    item: CollectionKind;
    type: RoleDataType;
    uid?: number;
    appuid?: number;
    /** "l" lists outfits with their pieces. */
    size: 'l' | 's';
  };
  otherUserScoreScreen: { appuid: number; uid: number; gender?: '男' | '女'; career: number };

  // Records: reports, boards and battles
  dayReportOverviewScreen: ReportParams;
  /** Always shows the player's current role. */
  weekReportOverviewScreen: ReportParams | undefined;
  weekReportScreen: ReportParams & { gemType?: 'gem' | 'legend' | 'equipment' };
  scoreRankScreen: RecordsOwner & { rankType: 'devil' | 'holy' | 'rift' };
  exploreProcessScreen: RecordsOwner & {
    /** The section that is open at first. */
    type?: ExploreSection;
    /** The percentages that the records tab showed. */
    process?: Partial<Record<ExploreSection, number>>;
  };
  devilChallengeScreen: { roleId: number; appuid?: number; type: 'my' | 'other' };
  /** `isCopy` is false for a boss run. */
  copyDetailScreen: BattleParams & { isCopy: boolean };
  hollyDetailScreen: BattleParams;
  unionDetailScreen: BattleParams;
  zaieDetailScreen: BattleParams;

  // Personal centre and notifications
  /** Without an id, the user's page. */
  personCenterScreen: { appuid?: string };
  /** `index` 0 opens the follows, 1 the fans. */
  personFansScreen: { index: number | string; user: UserProfile; isSelf: boolean };
  myDressScreen: { tab?: string } | undefined;

  // Encyclopedia
  /** `tab`: 0 equipment, 1 sets, 2 attributes, 3 gems. */
  encyclopediaScreen: { tab?: number } | undefined;
  encyclopediaSearchScreen: { tab?: number } | undefined;

  // Welfare
  inviteListScreen: { list?: Invitee[] } | undefined;

  // Campaigns
  /** `tab` is the index of the tab to show. */
  bdActScreen: { tab?: number | string } | undefined;
  backGuideScreen: Partial<SpecialPageParams>;
  specialArticleScreen: { column: string; title?: string };
  zyzmScreen: Partial<SpecialPageParams>;
  newVersionPreheatScreen: Partial<SpecialPageParams>;
  doubleFestivalScreen: Partial<SpecialPageParams>;
  newServerReservationScreen: Partial<SpecialPageParams>;

  // Settings and junior mode
  ruleScreen: {
    title?: string;
    ruleKey?: string;
    rules?: RuleSection[] | null;
    guides?: RuleGuide[];
    hideDivider?: boolean;
    showStartGame?: boolean;
  };
}

export type TabParamList = Record<Exclude<TabName, 'articleScreen'>, undefined> & {
  /** `tag` is the column to switch to. */
  articleScreen: { tag?: string } | undefined;
};

export type RootParamList = {
  [Name in RouteName]: Name extends keyof ParamsByRoute ? ParamsByRoute[Name] : undefined;
};

/** The routes that open without parameters. */
export type PlainRouteName = {
  [Name in RouteName]: undefined extends RootParamList[Name] ? Name : never;
}[RouteName];

/** A route with the parameters that it takes, as an argument list. */
export type RouteArgs =
  | [screen: PlainRouteName, params?: undefined]
  | {
      [Name in RouteName]: Name extends PlainRouteName
        ? [screen: Name, params?: RootParamList[Name]]
        : [screen: Name, params: RootParamList[Name]];
    }[RouteName];

/** A route with the parameters that it takes, as a record. */
export type RouteTarget =
  | { screen: PlainRouteName; params?: undefined }
  | {
      [Name in RouteName]: Name extends PlainRouteName
        ? { screen: Name; params?: RootParamList[Name] }
        : { screen: Name; params: RootParamList[Name] };
    }[RouteName];

export type DetailRouteName =
  'newsDetailScreen' | 'articleDetailScreen' | 'bdDetailScreen' | 'mijiDetailScreen';

export type ThreadRouteName =
  'newsCommentsScreen' | 'articleCommentDetailScreen' | 'bdCommentsScreen';

export type SpecialRouteName =
  'zyzmScreen' | 'newVersionPreheatScreen' | 'doubleFestivalScreen' | 'newServerReservationScreen';
