import { BUS_EVENT_BACK, EventBus } from '@/core/eventBus';
import { report } from '@/core/report';
import { getStorageStringItem } from '@/core/storage';
import { STORAGE_KEY_JUNIOR_PROTECT_PASSWORD, STORAGE_KEY_TOKEN } from '@/core/storageKeys';
import { listenToLogin } from '@/data/account/listenToLogin';
import { startSession } from '@/data/account/session';
import { prefetchArticleHome, prefetchColumns } from '@/data/articles/prefetchArticleHome';
import { startCommonConfig } from '@/data/config/startCommonConfig';
import { prefetchLatestPosts } from '@/data/timeline/queries';
import { catchUp } from '@/navigation/catchUp';
import { preloadHome } from '@/navigation/preload';
import { settleReviewStage } from '@/navigation/reviewStage';
import { getInitialized, setJuniorProtectEnabled } from '@/store/slices/runtime';
import { persistor, store } from '@/store/store';

async function restoreJuniorMode(): Promise<void> {
  const pin = await getStorageStringItem(STORAGE_KEY_JUNIOR_PROTECT_PASSWORD);
  if (pin) store.dispatch(setJuniorProtectEnabled(true));
}

/** A guest's commands carry no token, so they needn't wait for the guest login. */
async function prefetchForGuest(): Promise<void> {
  if (!(await getStorageStringItem(STORAGE_KEY_TOKEN))) await prefetchColumns();
}

function onEachLogin(listener: () => void): void {
  let wasInitialized = false;
  store.subscribe(() => {
    const initialized = getInitialized(store.getState());
    if (initialized === wasInitialized) return;
    wasInitialized = initialized;
    if (initialized) listener();
  });
}

/** Everything up to the first login. It runs outside React, so that its requests wait for no render and no font. */
export async function startUp(): Promise<void> {
  report({ type: 'Load' });
  await persistor.restored;

  // The login goes to the server that the probe chooses, and opens the screens that the junior mode allows.
  const settled = Promise.all([settleReviewStage(), restoreJuniorMode()]);
  const { getTopListDetail } = startCommonConfig();
  void preloadHome();
  await settled;

  onEachLogin(() => {
    void getTopListDetail();
    void prefetchArticleHome();
    void prefetchLatestPosts();
  });
  listenToLogin();
  // After the render: a query that has the date in its key is a new one by then, and loads by itself.
  EventBus.on(BUS_EVENT_BACK, () => setTimeout(catchUp));
  EventBus.on(BUS_EVENT_BACK, () => void getTopListDetail());
  void prefetchForGuest();
  await startSession();
}
