import { useEffect } from 'react';

import { safeJSONParse } from '@/core/json';
import { log } from '@/core/log';
import { report } from '@/core/report';
import { HOT_UPDATE_KEYS } from '@/core/settings';
import { getStorageStringItem } from '@/core/storage';
import { STORAGE_KEY_FORCE_UPDATED_VERSION } from '@/core/storageKeys';
import { hotUpdate } from '@/platform/hotUpdate';
import type { HotUpdateInfo } from '@/platform/hotUpdate.types';
import { platformOS } from '@/platform/platformName';
import { showModal } from '@/store/slices/modal';
import { store } from '@/store/store';

/** What the publisher of a hot update wrote about it. */
export type HotfixMetaInfo = {
  mainVersion?: string;
  /** Ask the player even though there is no `mainVersion`. */
  force?: boolean;
  /** Megabytes. */
  fileSize?: number;
  updateDesc?: string[];
};

/** Whether to prompt for a downloaded update; the player is asked once per `mainVersion`. */
export async function checkNeedShowModal(metaInfo?: HotfixMetaInfo): Promise<boolean> {
  if (!metaInfo?.mainVersion) return metaInfo?.force === true;
  return (
    (await getStorageStringItem(STORAGE_KEY_FORCE_UPDATED_VERSION)) !== String(metaInfo.mainVersion)
  );
}

/** The newer over-the-air update, false without one, and nothing when rate-limited. */
async function checkHotUpdate(): Promise<HotUpdateInfo | false | undefined> {
  try {
    const info = await hotUpdate.checkUpdate(HOT_UPDATE_KEYS[platformOS].appKey);
    if (!info) return undefined;
    if (info.update !== true) return false;
    report({ type: 'Download' });
    return info;
  } catch (error) {
    log.info('静默更新，检查更新出现异常:', error);
    return false;
  }
}

/** Downloads an update and prompts the player, or applies it at the next launch. */
async function doUpdate(info?: HotUpdateInfo, force?: boolean): Promise<void> {
  if (!info) return;
  try {
    const hash = await hotUpdate.downloadUpdate(info);
    if (!hash) return;
    const metaInfo = safeJSONParse<HotfixMetaInfo>(info.metaInfo);
    if (force || (await checkNeedShowModal(metaInfo))) {
      store.dispatch(showModal({ modalName: 'ForceHotfix', payload: { metaInfo, hash } }));
    } else {
      hotUpdate.switchVersionLater(hash);
    }
  } catch (error) {
    log.info('静默更新，下载失败', error);
  }
}

/** Over-the-air updates. Also confirms that a new update has launched successfully. */
export function useHotfixCheckUpdate() {
  useEffect(() => {
    if (hotUpdate.isFirstTime) hotUpdate.markSuccess();
  }, []);
  return { checkHotUpdate, doUpdate };
}
