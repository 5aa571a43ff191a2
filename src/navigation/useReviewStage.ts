import { useEffect, useState } from 'react';

import { BASE_URL_STAGING, isTest } from '@/core/settings';
import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_BASEURL } from '@/core/storageKeys';
import { within } from '@/core/within';
import { getIsOpenDelAccount } from '@/data/account/deletion';
import { isAndroid } from '@/platform/platformName';
import { useAppDispatch } from '@/store/hooks';
import { updateStageStatus } from '@/store/slices/runtime';

const PROBE_WAIT_MS = 5000;

/** -1 until it is known whether the store is reviewing this version (iOS only), then 0 (normal) or 1 (review). */
export function useReviewStage(): number {
  const dispatch = useAppDispatch();
  const [stage, setStage] = useState(isTest || isAndroid ? 0 : -1);
  useEffect(() => {
    if (isTest || isAndroid) return;
    within(PROBE_WAIT_MS, getIsOpenDelAccount())
      .then((reply) => reply.data?.open === true)
      .catch(() => false)
      .then(async (open) => {
        if (open) {
          dispatch(updateStageStatus(true));
          await setStorageItem(STORAGE_KEY_BASEURL, BASE_URL_STAGING);
        }
        setStage(open ? 1 : 0);
      });
  }, [dispatch]);
  return stage;
}
