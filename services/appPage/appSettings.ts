export interface AppPageOptions {
  /** Build environment given to the app: "test", "prod" … */
  env?: string;
  /** The phone OS that a browser simulates. */
  os?: string;
}

/** What `src/core/settings.ts` reads from the page; everything else follows from SERVER_ORIGIN. */
export function appSettings(baseUrl: string, { env = 'test', os = 'ios' }: AppPageOptions) {
  return {
    SERVER_ORIGIN: baseUrl,
    APP_ENV: env,
    BROWSER_OS: os,
    // One server under a name for each environment, so that the app can tell which it talks to.
    BASE_URL_STAGING: `${baseUrl}/staging/default/msvorhalapp`,
    BASE_URL_PRE: `${baseUrl}/pre/default/msvorhalapp`,
    BASE_URL_PROD: `${baseUrl}/prod/default/msvorhalapp`,
    BASE_URL_QEB: `${baseUrl}/lan/default/msvorhalapp`,
    ANDROID_MANIFEST_URL: `${baseUrl}/manifest/android.json`,
    IOS_MANIFEST_URL: `${baseUrl}/manifest/ios.json`,
    IOS_STORE_URL: `${baseUrl}/pages/store`,
    IOS_TEST_DOWNLOAD_URL: `${baseUrl}/pages/store`,
    IOS_GAME_LAUNCH_URL: `${baseUrl}/pages/game`,
    HOT_UPDATE_IOS_KEY: 'ios-stand-in',
    HOT_UPDATE_ANDROID_KEY: 'android-stand-in',
    SHARE_NEWS_URL: `${baseUrl}/act/share-landing/?id=`,
    INVITE_SHARE_URL: `${baseUrl}/act/invite`,
  };
}
