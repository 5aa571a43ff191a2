/**
 * Everything that differs between builds. A phone build takes its values from the environment in which it is built
 * (EXPO_PUBLIC_SETTINGS, a JSON object with the names below); a browser build from the page that serves it
 * (`window.appSettings`). Most addresses that are not given are derived from SERVER_ORIGIN, the address of the
 * stand-in servers.
 */
interface GivenSettings {
  [name: string]: unknown;
}

function readGiven(): GivenSettings {
  const fromPage = (globalThis as { appSettings?: GivenSettings }).appSettings;
  if (fromPage) return fromPage;
  const fromBuild = process.env.EXPO_PUBLIC_SETTINGS;
  return fromBuild ? (JSON.parse(fromBuild) as GivenSettings) : {};
}

const given = readGiven();

/** An empty setting counts as an absent one. */
function text(name: string, fallback = ''): string {
  const value = given[name];
  return (typeof value === 'string' && value) || fallback;
}

const SERVER_ORIGIN = text('SERVER_ORIGIN', 'http://localhost:7000');
const APP_SERVER_PATH = '/default/msvorhalapp';

function onServer(name: string, path: string): string {
  return text(name, SERVER_ORIGIN + path);
}

export enum APP_ENV_ENUM {
  DEV = 'dev',
  TEST = 'test',
  STAGING = 'staging',
  PROD = 'prod',
}

export const APP_ENV = text('APP_ENV', 'unknown');
export const isTest = APP_ENV === APP_ENV_ENUM.TEST || APP_ENV === APP_ENV_ENUM.DEV;

/** The phone OS that a browser build simulates: "ios" or "android". */
export const BROWSER_OS = text('BROWSER_OS') === 'android' ? 'android' : 'ios';

// The app server. Commands go to API_BASE_URL, or else to BASE_URL_TEST.
export const API_BASE_URL = text('API_BASE_URL');
export const BASE_URL_DEV = onServer('BASE_URL_DEV', '/vorhalhelper');
export const BASE_URL_TEST = onServer('BASE_URL_TEST', APP_SERVER_PATH);
export const BASE_URL_STAGING = onServer('BASE_URL_STAGING', APP_SERVER_PATH);
export const BASE_URL_PRE = onServer('BASE_URL_PRE', APP_SERVER_PATH);
export const BASE_URL_PROD = onServer('BASE_URL_PROD', APP_SERVER_PATH);
export const BASE_URL_QEB = onServer('BASE_URL_QEB', APP_SERVER_PATH);

// Logs and reports.
export const PROJECT_ID = 'a25eqkzq';
export const LOG_URL = onServer('LOG_URL', '/logs');
export const LOG_USER = text('LOG_USER', PROJECT_ID);
export const LOG_TOKEN = text('LOG_TOKEN');
export const RQPUSH_PRODUCT_ID = text('RQPUSH_PRODUCT_ID');

// Files and pictures. Both domains are compared with the host of a picture's address.
export const FILE_SERVICE_DOMAIN = text(
  'FILE_SERVICE_DOMAIN',
  SERVER_ORIGIN.replace(/^https?:\/\//, ''),
);
export const IMAGE_SERVICE_DOMAIN = text('IMAGE_SERVICE_DOMAIN', FILE_SERVICE_DOMAIN);
/** The "origin" header of an upload. */
export const UPLOAD_ORIGIN = text('UPLOAD_ORIGIN', SERVER_ORIGIN);

/** The service that generates the pictures of contest entries. */
export const IMAGE_GENERATION_URL = onServer('IMAGE_GENERATION_URL', '');

// Pages.
export const WEBVIEW_OWN_ORIGINS: readonly string[] = Array.isArray(given.WEBVIEW_OWN_ORIGINS)
  ? (given.WEBVIEW_OWN_ORIGINS as string[])
  : [SERVER_ORIGIN];
export const SHARE_NEWS_URL = text('SHARE_NEWS_URL');
export const SHARE_LANDING_URL = onServer('SHARE_LANDING_URL', '/act/share-landing/?id=');
export const INVITE_SHARE_URL = text('INVITE_SHARE_URL');
export const NEW_USER_LANDING_URL = onServer('NEW_USER_LANDING_URL', '/pages/new-user');
export const COMMUNITY_PAGE_URL = onServer('COMMUNITY_PAGE_URL', '/pages/community');
export const VERSION_HISTORY = onServer('VERSION_HISTORY', '/pages/versions');
export const FEEDBACK_URL = onServer('FEEDBACK_URL', '/pages/feedback');
export const FEEDBACK_URL_PRE = onServer('FEEDBACK_URL_PRE', '/pages/feedback?env=pre');
export const FEEDBACK_URL_TEST = onServer('FEEDBACK_URL_TEST', '/pages/feedback?env=test');
export const USER_AGREEMENT_URL = onServer('USER_AGREEMENT_URL', '/pages/agreement');
export const PRIVACY_POLICY_URL = onServer('PRIVACY_POLICY_URL', '/pages/privacy');
export const CHILDREN_PRIVACY_URL = onServer('CHILDREN_PRIVACY_URL', '/pages/children-privacy');
export const THIRD_PARTY_LIST_URL = onServer('THIRD_PARTY_LIST_URL', '/pages/third-party');
export const CUSTOMER_SERVICE_URL = onServer('CUSTOMER_SERVICE_URL', '/pages/customer-service');
export const CUSTOMER_SERVICE_PHONE = text('CUSTOMER_SERVICE_PHONE', '400-000-0000');
/** The operator's filing number, and the registry that lists it. */
export const ICP_NUMBER = text('ICP_NUMBER', '浙ICP备00000000号-1A');
export const ICP_REGISTRY_URL = onServer('ICP_REGISTRY_URL', '/pages/filing');

// Pictures that have no file of their own in the app.
export const DEFAULT_OPEN_SCREEN_IMAGE_URL = onServer(
  'DEFAULT_OPEN_SCREEN_IMAGE_URL',
  '/img/screen/start.jpg',
);
export const DEFAULT_HEADER_URL = onServer('DEFAULT_HEADER_URL', '/img/avatar/hood-ash.jpg');
export const DEFAULT_HEADER_FRAME_URL = onServer(
  'DEFAULT_HEADER_FRAME_URL',
  '/img/frame/brass.webp',
);
export const DEFAULT_BACKGROUND_URL = onServer('DEFAULT_BACKGROUND_URL', '/img/ground/ember.jpg');
export const PLAY_NOTICE_URL = onServer('PLAY_NOTICE_URL', '/img/gear/chest.webp');
export const DEFAULT_SHARE_THUMB_URL = onServer('DEFAULT_SHARE_THUMB_URL', '/img/medal/ember.webp');
/** A career's full figure. The setting names their folder. */
export const getCareerFigureUrl = (career: number, gender: 'male' | 'female') =>
  `${onServer('CAREER_FIGURES_URL', '/img/figure')}/${career}-${gender}.jpg`;
/** A fixed picture of the drop, daily or weekly report. The setting names their folder. */
export const getReportPictureUrl = (name: string) =>
  `${onServer('REPORT_PICTURES_URL', '/img/report')}/${name}.webp`;
export const FEEDBACK_APP_CARD_URL = onServer(
  'FEEDBACK_APP_CARD_URL',
  '/img/scene/feedback-app.jpg',
);
export const FEEDBACK_GAME_CARD_URL = onServer(
  'FEEDBACK_GAME_CARD_URL',
  '/img/scene/feedback-game.jpg',
);
export const BIND_BANNER_URL = onServer('BIND_BANNER_URL', '/img/banner/bind.jpg');
export const BIND_STEP_URLS: readonly string[] = [
  onServer('BIND_STEP_1_URL', '/img/scene/guide-menu.jpg'),
  onServer('BIND_STEP_2_URL', '/img/scene/guide-settings.jpg'),
];
/** How a player makes an invite code in the game, step by step. */
export const INVITE_GUIDE_URLS: readonly string[] = [
  onServer('INVITE_GUIDE_1_URL', '/img/scene/guide-menu.jpg'),
  onServer('INVITE_GUIDE_2_URL', '/img/scene/guide-events.jpg'),
  onServer('INVITE_GUIDE_3_URL', '/img/scene/guide-recruit.jpg'),
  onServer('INVITE_GUIDE_4_URL', '/img/scene/guide-share.jpg'),
];
export const TEAM_MEMBER_FRAME_URL = onServer('TEAM_MEMBER_FRAME_URL', '/img/frame/brass.webp');
export const TEAM_OPEN_PLACE_URL = onServer('TEAM_OPEN_PLACE_URL', '/img/frame/iron.webp');
/** A set of secret skills in the ranking: its strips, the ring of the extra skill, and icons for what has none. */
export const MIJI_STRIP_SHORT_URL = onServer(
  'MIJI_STRIP_SHORT_URL',
  '/img/secret/strip-short.webp',
);
export const MIJI_STRIP_LONG_URL = onServer('MIJI_STRIP_LONG_URL', '/img/secret/strip-long.webp');
export const MIJI_EXTRA_BG_URL = onServer('MIJI_EXTRA_BG_URL', '/img/secret/extra.webp');
export const MIJI_TYPE_FALLBACK_URL = onServer('MIJI_TYPE_FALLBACK_URL', '/img/secret/type.webp');
export const MIJI_SKILL_FALLBACK_URL = onServer(
  'MIJI_SKILL_FALLBACK_URL',
  '/img/secret/skill.webp',
);
/** The card of such a set. */
export const MIJI_CARD_BG_URL = onServer('MIJI_CARD_BG_URL', '/img/secretCard/ground.webp');
export const MIJI_CARD_HEADER_URL = onServer('MIJI_CARD_HEADER_URL', '/img/secretCard/header.webp');
export const MIJI_CARD_TITLE_URL = onServer('MIJI_CARD_TITLE_URL', '/img/secretCard/title.webp');
export const MIJI_CARD_SKILL_FRAME_URL = onServer(
  'MIJI_CARD_SKILL_FRAME_URL',
  '/img/secretCard/skill-frame.webp',
);
export const MIJI_CARD_EXTRA_FRAME_URL = onServer(
  'MIJI_CARD_EXTRA_FRAME_URL',
  '/img/secretCard/extra-frame.webp',
);
/** The screens of single battles, and the first-clear records. */
export const HOLY_HEADER_URL = onServer(
  'HOLY_HEADER_URL',
  '/img/battleHeader/battleground-ember.jpg',
);
export const UNION_HEADER_URL = onServer('UNION_HEADER_URL', '/img/battleHeader/guilds-ash.jpg');
export const ZAIE_HEADER_URL = onServer('ZAIE_HEADER_URL', '/img/battleHeader/tower-moss.jpg');
export const BOSS_MAP_URL = onServer('BOSS_MAP_URL', '/img/scene/map-isles.jpg');
export const DEFAULT_PORTRAIT_URL = onServer('DEFAULT_PORTRAIT_URL', '/img/avatar/hood-ash.jpg');
export const TOWERS_DEFENDED_URL = onServer('TOWERS_DEFENDED_URL', '/img/towerMark/defended.webp');
export const TOWERS_OCCUPIED_URL = onServer('TOWERS_OCCUPIED_URL', '/img/towerMark/occupied.webp');

// Updates. A phone's over-the-air updates are set up in app.config.js, which also reads HOT_UPDATE_CERTIFICATE.
export const ANDROID_MANIFEST_URL = text('ANDROID_MANIFEST_URL');
export const IOS_MANIFEST_URL = text('IOS_MANIFEST_URL');
export const IOS_STORE_URL = text('IOS_STORE_URL');
export const IOS_TEST_DOWNLOAD_URL = text('IOS_TEST_DOWNLOAD_URL');
export const HOT_UPDATE_URL = onServer('HOT_UPDATE_URL', '/hot-update');
export const HOT_UPDATE_KEYS = {
  android: {
    appId: Number(text('HOT_UPDATE_ANDROID_ID')) || 0,
    appKey: text('HOT_UPDATE_ANDROID_KEY'),
  },
  ios: { appId: Number(text('HOT_UPDATE_IOS_ID')) || 0, appKey: text('HOT_UPDATE_IOS_KEY') },
};

// The game.
export const GAME_LAUNCH_URL = 'plov://game.mobile/r58';
export const IOS_GAME_LAUNCH_URL = text('IOS_GAME_LAUNCH_URL', GAME_LAUNCH_URL);

/** The login page of a build without the account SDK. */
export const ACCOUNT_PAGE_URL = onServer('ACCOUNT_PAGE_URL', '/account');

export function getFeedbackUrl(): string {
  if (APP_ENV === APP_ENV_ENUM.PROD) return FEEDBACK_URL;
  if (APP_ENV === APP_ENV_ENUM.STAGING) return FEEDBACK_URL_PRE;
  return FEEDBACK_URL_TEST;
}
