/** The answer of the hot-update service; handed back whole to the download. */
export interface HotUpdateInfo {
  update: boolean;
  /** JSON text written by whoever publishes the update. */
  metaInfo?: string;
  [field: string]: unknown;
}

export interface HotUpdateClient {
  /** Native version of the installed app, dotted. */
  packageVersion: string;
  /** Version of the running script package; empty for the one that was installed with the app. */
  currentVersion: string;
  /** True on the first start after a switch to a new package. */
  isFirstTime: boolean;
  markSuccess(): void;
  /** No answer at all when the client declines because of too many checks. */
  checkUpdate(appKey: string): Promise<HotUpdateInfo | undefined>;
  /** The package's identifier once its integrity was verified, or nothing. */
  downloadUpdate(info: HotUpdateInfo): Promise<string | undefined>;
  switchVersion(hash: string): Promise<void>;
  switchVersionLater(hash: string): void;
  downloadAndInstallApk(
    url: string,
    onProgress: (progress: { received: number; total: number }) => void,
  ): Promise<void>;
}
