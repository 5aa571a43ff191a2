import { useEffect, useState } from 'react';

import { ECode } from '@/core/enums/replyCode';
import { log } from '@/core/log';
import type { LinkedPicture } from '@/core/records/config';
import { getStorageStringItem } from '@/core/storage';
import { firstPublishKeyOf, STORAGE_KEY_ACT_FIRST_PUBLISH } from '@/core/storageKeys';
import { getFacePhotoConfig } from '@/data/config/commands';
import { getHasShownActivity, markActivityShown } from '@/store/slices/appConfig';
import { getAppUid } from '@/store/slices/user';
import { store } from '@/store/store';

const SHOW_AFTER_MS = 1500;
/** In the link of the one activity that stops advertising once the player has completed it. */
const FIRST_PUBLISH_ACTIVITY = 'apphelperpublishact-20230423';

async function loadFaceCfg(appuid: number | string = ''): Promise<LinkedPicture | undefined> {
  const { code, data } = await getFacePhotoConfig();
  if (code !== ECode.OK || !data?.imgUrl) return undefined;
  if (!data.link?.includes(FIRST_PUBLISH_ACTIVITY)) return data;
  const keys = [STORAGE_KEY_ACT_FIRST_PUBLISH, firstPublishKeyOf(appuid)];
  const marks = await Promise.all(keys.map((key) => getStorageStringItem(key)));
  return marks.some(Boolean) ? undefined : data;
}

/** The activity that a pop-up advertises, asked for once, a moment after the mount. */
export function useFaceCfg() {
  const [faceCfg, setFaceCfg] = useState<LinkedPicture>();
  const [faceShow, setFaceShow] = useState(false);

  useEffect(() => {
    // A login has built the screen anew.
    if (getHasShownActivity(store.getState())) return;
    const appuid = getAppUid(store.getState());
    const timer = setTimeout(() => {
      loadFaceCfg(appuid).then(
        (loaded) => {
          setFaceCfg(loaded);
          setFaceShow(!!loaded);
          if (loaded) store.dispatch(markActivityShown());
        },
        (error: unknown) => log.error('get face config error:', error),
      );
    }, SHOW_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);

  return { faceShow, faceCfg, setFaceShow };
}
