import { BASE_URL_STAGING, isTest } from '@/core/settings';
import { setStorageItem } from '@/core/storage';
import { STORAGE_KEY_BASEURL } from '@/core/storageKeys';
import { within } from '@/core/within';
import { getIsOpenDelAccount } from '@/data/account/deletion';
import { isAndroid } from '@/platform/platformName';
import { updateStageStatus } from '@/store/slices/runtime';
import { store } from '@/store/store';

const PROBE_WAIT_MS = 5000;

/** Asks whether the app store is reviewing this version (iOS only), and if so switches to the staging server. */
export async function settleReviewStage(): Promise<void> {
  if (isTest || isAndroid) return;
  const reply = await within(PROBE_WAIT_MS, getIsOpenDelAccount()).catch(() => undefined);
  if (reply?.data?.open !== true) return;
  store.dispatch(updateStageStatus(true));
  await setStorageItem(STORAGE_KEY_BASEURL, BASE_URL_STAGING);
}
