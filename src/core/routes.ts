/** The prefix of every deep link. */
export const APP_LINK_PREFIX = 'vor://page';

/** What a route requires of the player. */
export interface RouteAuth {
  needLogin?: boolean;
  needAvatar?: boolean;
}

export interface RouteOptions {
  title?: string;
  animation?: 'fade';
  /**
   * 'android': the back gesture is off on iOS, where it would drop what was written. 'edge': it begins at the edge only;
   * from iOS 26 on it would take every swipe to the right from the screen.
   */
  backGesture?: 'android' | 'edge';
  /** The screen's background extends under Android's navigation bar. */
  fullBleed?: true;
}

export interface RouteRecord {
  /** Link path below the prefix; a part that begins with a colon is a parameter. */
  path?: string;
  auth?: RouteAuth;
  /** Its parameters can hold the account's own roles or data, so it isn't restored for anybody else. */
  personal?: true;
  /**
   * What its content is about. A player without it sees a prompt to log in or to bind a role; unlike `auth`, the route
   * stays open. Another player's records need only the login.
   */
  about?: 'account' | 'role';
  options?: RouteOptions;
}

/**
 * Every screen of the root stack, in the order of registration. Names and paths are used by external links and pages.
 */
export const ROUTES = {
  splashScreen: { path: 'splash', options: { fullBleed: true } },
  articleDetailScreen: { path: 'article/detail/:id?' },
  webviewScreen: { path: 'webview' },
  drawerScreen: { options: { fullBleed: true } },
  settingScreen: { path: 'setting', options: { title: '设置' } },
  articleCommentDetailScreen: {},
  ruleScreen: { options: { fullBleed: true } },
  collectionListScreen: { personal: true, about: 'role' },
  skillDetailScreen: { personal: true },
  personCenterScreen: { path: 'person/center/:appuid?' },
  personFansScreen: { path: 'person/fans/:index', personal: true },
  personInfoEditScreen: { about: 'account' },
  personNickEditScreen: { about: 'account' },
  personSignatureEditScreen: { about: 'account' },
  personGenderEditScreen: { about: 'account' },
  otherUserScoreScreen: {},
  newsSearchScreen: {},
  newsDetailScreen: { path: 'community/detail/:id', options: { fullBleed: true } },
  hotTopicScreen: {},
  addTopicScreen: { path: 'community/topic/:id' },
  addNewsScreen: { path: 'community/create', options: { backGesture: 'android', fullBleed: true } },
  showPicsScreen: { options: { animation: 'fade', backGesture: 'edge', fullBleed: true } },
  topicScreen: {},
  myPublishScreen: {},
  newsCommentsScreen: { options: { fullBleed: true } },
  bdCommentsScreen: { options: { fullBleed: true } },
  globalSearchScreen: {},
  bdDetailScreen: { path: 'bd/detail/:id', options: { fullBleed: true } },
  mijiDetailScreen: { path: 'miji/detail/:id', options: { fullBleed: true } },
  bdSerListScreen: {},
  createBDScreen: {
    path: 'bd/create/:uid?/:gameIndex?',
    auth: { needLogin: true, needAvatar: true },
    personal: true,
  },
  bdSearchScreen: {},
  bdPreviewScreen: {},
  bdTopScreen: {},
  weekReportScreen: { personal: true, about: 'role' },
  exploreProcessScreen: { personal: true, about: 'role' },
  scoreRankScreen: { personal: true, about: 'role' },
  myAvatarScreen: { about: 'account' },
  bindAvatarEntryScreen: {},
  bindAvatarScreen: {},
  selectServer: {},
  feedbackScreen: {},
  imagePreviewScreen: { options: { animation: 'fade', backGesture: 'edge', fullBleed: true } },
  deleteAccountScreen: { options: { fullBleed: true } },
  deleteAccountDescScreen: {},
  bdSmartRecommendScreen: {},
  myDressScreen: { about: 'account', options: { fullBleed: true } },
  inviteActScreen: { path: 'tool/invite' },
  inviteListScreen: { path: 'tool/invitelist', personal: true },
  checkInActScreen: { path: 'checkIn' },
  bdActScreen: { path: 'tool/bdActScreen', auth: { needLogin: true } },
  bdActCreateScreen: { path: 'bdActCrerateScreen', options: { fullBleed: true } },
  notifyHomeScreen: {},
  notifyCommentScreen: {},
  notifyLikeScreen: {},
  notifyFollowScreen: {},
  notifyBdScreen: {},
  copyDetailScreen: { personal: true },
  hollyDetailScreen: { personal: true },
  zaieDetailScreen: { personal: true },
  unionDetailScreen: { personal: true },
  devilChallengeScreen: { personal: true, about: 'role' },
  iconPreviewScreen: {},
  bdHotScreen: {},
  petHotScreen: {},
  backGuideScreen: {},
  newServerReservationScreen: {},
  newVersionPreheatScreen: {},
  doubleFestivalScreen: {},
  privateSettingScreen: { about: 'account' },
  zyzmScreen: {},
  specialArticleScreen: {},
  introduceScreen: { options: { fullBleed: true } },
  passwordScreen: {},
  closeScreen: {},
  juniorProtectHomeScreen: { options: { fullBleed: true } },
  notifySystemScreen: {},
  weekReportOverviewScreen: { about: 'role' },
  dayReportOverviewScreen: { personal: true, about: 'role' },
  dailyRankScreen: { about: 'role' },
  encyclopediaHomeScreen: {},
  encyclopediaScreen: {},
  encyclopediaSearchScreen: {},
  equipmentFeedbackScreen: {},
  feedbackAppScreen: {},
} satisfies Record<string, RouteRecord>;

export type RouteName = keyof typeof ROUTES;

export const ROUTE_NAMES = Object.keys(ROUTES) as RouteName[];

/** The five bottom tabs inside the drawer's `Main` screen, in link-path order. */
export const TAB_PATHS = {
  scoreScreen: 'score',
  articleScreen: 'article',
  bdScreen: 'bd',
  newsHomeScreen: 'news',
  toolScreen: 'tool',
} as const;

export type TabName = keyof typeof TAB_PATHS;

export function getRoute(name: string): RouteRecord | undefined {
  return (ROUTES as Record<string, RouteRecord>)[name];
}
