export const STORAGE_KEY_TOKEN = 'loginToken';
export const STORAGE_KEY_APP_UID = 'appuid';
/** The client serial, made once at the first start. */
export const STORAGE_KEY_CLIENTSN = 'clientsn';
/** An app server address that overrides the build's own. */
export const STORAGE_KEY_BASEURL = 'baseurl_type';

export const STORAGE_KEY_ACT_FIRST_PUBLISH = 'appHelperFirstPublish';
export const firstPublishKeyOf = (appuid: number | string) =>
  `${appuid}-${STORAGE_KEY_ACT_FIRST_PUBLISH}`;

export const STORAGE_KEY_AUDIT_ARTICLE_OPEN = 'audiArticleOpen';
export const STORAGE_KEY_BD_CREATE_TIME = 'bdCreateTime';
export const STORAGE_KEY_NEWS_CREATE_TIME = 'newsCreateTime';
export const STORAGE_KEY_FORCE_UPDATED_VERSION = 'force_updated_version';
export const STORAGE_KEY_LOCAL_NOTIFICATION_IDS = 'LOCAL_NOTIFICATION_IDS';
/** The guardian's PIN, hashed. */
export const STORAGE_KEY_JUNIOR_PROTECT_PASSWORD = 'junior_protect_password';

export const BLOCK_ARTICLE_KEY = 'BLOCK_ARTICLE_KEY';
export const SHIELD_TIMELINE_LIST_KEY = 'SHIELD_TIMELINE_LIST_KEY';
export const SHIELD_COMMENTS_LIST_KEY = 'SHIELD_COMMENTS_LIST_KEY';
export const NOT_SHOW_ACTIVITY_REWARD_ALERT_KEY = 'NOT_SHOW_ACTIVITY_REWARD_ALERT_KEY';
export const ACT_RED_DOT_KEY = 'ACT_RED_DOT_KEY';
export const PRIVATE_STORAGE_KEY = 'PRIVATE_STORAGE_KEY';

export const COLOR_MODE_KEY = '@my-app-color-mode';
export const REVIEW_ARTICLE_KEY = 'reviewArticleDetail';
export const BD_ACT_PERMIT_KEY = 'LOCAL_KEY_BDACT_PERMIT';
export const BD_ACT_DRAFT_KEY = 'bdActLocal';
export const STORE_KEY = 'root';

export const NEWS_SEARCH_HISTORY_LIST = 'NEWS_SEARCH_HISTORY_LIST';
export const BD_SEARCH_HISTORY_LIST = 'BD_SEARCH_HISTORY_LIST';
export const GLOBAL_SEARCH_HISTORY_LIST = 'GLOBAL_SEARCH_HISTORY_LIST';
export const ENCYCLOPEDIA_SEARCH_HISTORY_LIST = 'ENCYCLOPEDIA_SEARCH_HISTORY_LIST';
export const ENCYCLOPEDIA_SUIT_SEARCH_HISTORY_LIST = 'ENCYCLOPEDIA_SUIT_SEARCH_HISTORY_LIST';
export const ENCYCLOPEDIA_ATRR_SEARCH_HISTORY_LIST = 'ENCYCLOPEDIA_ATRR_SEARCH_HISTORY_LIST';
export const ENCYCLOPEDIA_GEM_SEARCH_HISTORY_LIST = 'ENCYCLOPEDIA_GEM_SEARCH_HISTORY_LIST';
