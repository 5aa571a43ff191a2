import * as Application from 'expo-application';
import * as Updates from 'expo-updates';
import { Linking } from 'react-native';

import type { HotUpdateClient } from './hotUpdate.types';

/** Script packages come through the toolkit's own update client, which verifies them before it offers them. */
export const hotUpdate: HotUpdateClient = {
  packageVersion: Application.nativeApplicationVersion ?? '1.0.0',
  currentVersion: (!Updates.isEmbeddedLaunch && Updates.updateId) || '',
  // The update client confirms a good first run by itself and goes back to the former package otherwise.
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
  // A downloaded package is taken at the next start anyway.
  switchVersionLater() {},
  downloadAndInstallApk: async (url) => void (await Linking.openURL(url)),
};
