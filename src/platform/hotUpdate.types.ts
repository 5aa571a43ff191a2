/** The answer of the hot-update service; passed unchanged to the download. */
export interface HotUpdateInfo {
  update: boolean;
  /** JSON text written by whoever publishes the update. */
  metaInfo?: string;
  [field: string]: unknown;
}

export interface HotUpdateClient {
  /** Native version of the installed app, dotted. */
  packageVersion: string;
  /** Version of the running over-the-air update; empty for the embedded bundle. */
  currentVersion: string;
  /** True on the first launch after switching to a new update. */
  isFirstTime: boolean;
  markSuccess(): void;
  /** Resolves with nothing when the check is rate-limited. */
  checkUpdate(appKey: string): Promise<HotUpdateInfo | undefined>;
  /** The update's identifier once its integrity was verified, or nothing. */
  downloadUpdate(info: HotUpdateInfo): Promise<string | undefined>;
  switchVersion(hash: string): Promise<void>;
  switchVersionLater(hash: string): void;
  downloadAndInstallApk(
    url: string,
    onProgress: (progress: { received: number; total: number }) => void,
  ): Promise<void>;
}
