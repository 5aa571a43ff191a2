import { compareVersions } from '@/core/compareVersions';
import { log } from '@/core/log';
import type { AppUpdateManifest } from '@/core/records/account';
import { ANDROID_MANIFEST_URL, IOS_MANIFEST_URL } from '@/core/settings';
import { hotUpdate } from '@/platform/hotUpdate';
import { isAndroid } from '@/platform/platformName';
import { showModal } from '@/store/slices/modal';
import { getAppUpdateMainfest, updateAppUpdateMainifest } from '@/store/slices/runtime';
import { store } from '@/store/store';

/** The manifest of a newer app than the installed one, or false. Never rejects. */
export async function checkNativeUpdate(): Promise<AppUpdateManifest | false> {
  const address = isAndroid ? ANDROID_MANIFEST_URL : IOS_MANIFEST_URL;
  if (!address) return false;
  try {
    const response = await fetch(address, { headers: { 'Content-Type': 'application/json' } });
    const manifest = (await response.json()) as AppUpdateManifest | null;
    if (!manifest?.version) return false;
    return compareVersions(manifest.version, hotUpdate.packageVersion) === 1 && manifest;
  } catch (error) {
    log.info('未配置:', error);
    return false;
  }
}

/** Opens the dialog that offers it: once, unless the player asks. Each login starts the checks again. */
export function offerNativeUpdate(manifest: AppUpdateManifest, isAsked = false): void {
  const offered = getAppUpdateMainfest(store.getState());
  if (!isAsked && offered?.version === manifest.version) return;
  store.dispatch(updateAppUpdateMainifest(manifest));
  store.dispatch(showModal({ modalName: 'AppUpdate', payload: {} }));
}
