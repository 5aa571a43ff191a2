import { useEffect } from 'react';

import { addToIdList, readIdList } from '@/core/idList';
import { BLOCK_ARTICLE_KEY } from '@/core/storageKeys';
import { showToast } from '@/core/toast';
import { useAppSelector } from '@/store/hooks';
import { getBlockedArticleIds, pushBlockedArticleId } from '@/store/slices/appConfig';
import { store } from '@/store/store';

export async function loadBlockedArticles(): Promise<void> {
  const ids = await readIdList(BLOCK_ARTICLE_KEY);
  if (ids.length) store.dispatch(pushBlockedArticleId(ids));
}

/** The articles that the player has hidden on this phone. */
export function useBlockedArticleIds() {
  useEffect(() => void loadBlockedArticles(), []);
  return useAppSelector(getBlockedArticleIds);
}

/** Hides an article from every column, also after a restart. */
export async function blockArticle(id: string): Promise<void> {
  store.dispatch(pushBlockedArticleId([id]));
  await addToIdList(BLOCK_ARTICLE_KEY, id);
  showToast('屏蔽成功');
}
