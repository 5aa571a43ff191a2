import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { safeJSONParse } from '@/core/json';
import { log } from '@/core/log';
import { isTest } from '@/core/settings';
import { showToast } from '@/core/toast';
import { within } from '@/core/within';
import { checkNativeUpdate, offerNativeUpdate } from '@/data/support/nativeUpdate';
import {
  checkNeedShowModal,
  useHotfixCheckUpdate,
  type HotfixMetaInfo,
} from '@/hooks/useHotfixCheckUpdate';
import { useAppSelector } from '@/store/hooks';
import { getCheckupdateWhitelist } from '@/store/slices/commonConfig';
import { getIsStaging } from '@/store/slices/runtime';
import { getAppUid } from '@/store/slices/user';

const AUTOMATIC_AFTER_MS = 3000;
/** Then the player may ask again. */
const CHECK_WAIT_MS = 15000;
const NOTHING_NEW = '目前已经是最新版本';

/** Checks for native and over-the-air updates: on request, and automatically for the users that the server lists. */
export function useUpdateCheck() {
  const hotfix = useHotfixCheckUpdate();
  const [checking, setChecking] = useState(false);
  const [hasUpdate, setHasUpdate] = useState(false);
  const isRunning = useRef(false);
  const isStaging = useAppSelector(getIsStaging);
  const appuid = useAppSelector(getAppUid);
  const whitelist = useAppSelector(getCheckupdateWhitelist);

  const offerFound = async (showMessage: boolean) => {
    const checks = [checkNativeUpdate(), hotfix.checkHotUpdate()] as const;
    const [manifest, hotInfo] = await within(CHECK_WAIT_MS, Promise.all(checks));
    if (manifest) {
      setHasUpdate(true);
      offerNativeUpdate(manifest, showMessage);
    } else if (hotInfo) {
      const metaInfo = safeJSONParse<HotfixMetaInfo>(hotInfo.metaInfo);
      if (await checkNeedShowModal(metaInfo)) setHasUpdate(true);
      else if (showMessage) showToast(NOTHING_NEW);
      void hotfix.doUpdate(hotInfo);
    } else if (hotInfo === undefined) {
      showToast('您的请求太频繁啦，请稍后再试');
    } else if (showMessage) {
      showToast(NOTHING_NEW);
    }
  };

  const checkUpdate = async (showMessage: boolean) => {
    if (isRunning.current) return;
    isRunning.current = true;
    setChecking(true);
    await offerFound(showMessage).catch((error: unknown) => log.error('check update', error));
    isRunning.current = false;
    setChecking(false);
  };

  const checkByItself = useEffectEvent(() => {
    const isNamed = !!whitelist && (!whitelist.length || (!!appuid && whitelist.includes(appuid)));
    if (isTest || (!isStaging && isNamed)) void checkUpdate(false);
  });
  useEffect(() => {
    const timer = setTimeout(checkByItself, AUTOMATIC_AFTER_MS);
    return () => clearTimeout(timer);
  }, [isStaging, appuid, whitelist]);

  return { checking, hasUpdate, checkUpdate };
}
