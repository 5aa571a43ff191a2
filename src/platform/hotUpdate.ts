import * as Application from 'expo-application';
import * as Updates from 'expo-updates';
import { Linking } from 'react-native';

import type { HotUpdateClient } from './hotUpdate.types';

/** Over-the-air updates come through the native update client, which verifies them before offering them. */
export const hotUpdate: HotUpdateClient = {
  packageVersion: Application.nativeApplicationVersion ?? '1.0.0',
  currentVersion: (!Updates.isEmbeddedLaunch && Updates.updateId) || '',
  // The update client confirms a successful first launch itself, and rolls back otherwise.
  isFirstTime: false,
  markSuccess() {},
  async checkUpdate() {
    if (!Updates.isEnabled) return { update: false };
    const result = await Updates.checkForUpdateAsync();
    if (!result.isAvailable) return { update: false };
    const extra = (result.manifest as { extra?: { metaInfo?: unknown } } | undefined)?.extra;
    return { update: true, metaInfo: JSON.stringify(extra?.metaInfo ?? {}) };
  },
  async downloadUpdate() {
    const result = await Updates.fetchUpdateAsync();
    return result.isNew ? result.manifest.id : undefined;
  },
  switchVersion: () => Updates.reloadAsync(),
  // A downloaded update is applied at the next launch anyway.
  switchVersionLater() {},
  downloadAndInstallApk: async (url) => void (await Linking.openURL(url)),
};
