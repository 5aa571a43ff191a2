import { useEffect, useState, type RefObject } from 'react';

import {
  forOwnPages,
  getAppInfoJs,
  getAvatarsJs,
  getUserInfoJs,
  NOTICE_JS,
} from '@/components/webview/pageScript';
import { readActiveLogin } from '@/core/activeLogin';
import { log } from '@/core/log';
import { getStorageStringItem } from '@/core/storage';
import { STORAGE_KEY_APP_UID, STORAGE_KEY_CLIENTSN } from '@/core/storageKeys';
import { isOwnAddress } from '@/core/webAddress';
import { hotUpdate } from '@/platform/hotUpdate';
import type { PageViewHandle } from '@/platform/pageView.types';
import { useAppSelector } from '@/store/hooks';
import { getToken } from '@/store/slices/runtime';
import { getUserAvatars, getUserInfo } from '@/store/slices/user';

const RETRY_MS = 100;

/** Injects the login data into first-party pages, on load and after each change. */
export function useDynamicInjectedJavascript(view: RefObject<PageViewHandle | null>): string {
  const token = useAppSelector(getToken);
  const user = useAppSelector(getUserInfo);
  const roles = useAppSelector(getUserAvatars);
  const [script, setScript] = useState('');

  useEffect(() => {
    let isCurrent = true;
    const build = async () => {
      const clientSn = await getStorageStringItem(STORAGE_KEY_CLIENTSN);
      const appUid = await readActiveLogin(STORAGE_KEY_APP_UID).catch(() => '');
      const appInfo = await getAppInfoJs(token, clientSn, hotUpdate.packageVersion, appUid);
      const pieces = [appInfo, getUserInfoJs(user), getAvatarsJs(roles), NOTICE_JS];
      if (isCurrent) setScript(forOwnPages(pieces.join(' ')));
    };
    build().catch((error: unknown) => log.error('page script', error));
    return () => {
      isCurrent = false;
    };
  }, [token, user, roles]);

  useEffect(() => {
    if (!script) return;
    const run = () => {
      if (!view.current) return;
      clearInterval(timer);
      if (isOwnAddress(view.current.getAddress())) view.current.runScript(script);
    };
    const timer = setInterval(run, RETRY_MS);
    run();
    return () => clearInterval(timer);
  }, [script, view]);

  return script;
}
