import { queryClient } from '@/core/queries';
import { basePost } from '@/core/request';
import { loadBlockedArticles } from '@/data/articles/blockedArticles';
import { prefetchArticleList } from '@/data/articles/useArticleList';
import { BANNERS_COMMAND } from '@/data/config/useBanners';
import { inOrder, TAG_LIST_COMMAND } from '@/data/config/useTagList';
import { specialConfigListQuery } from '@/data/specialTopics/queries';
import { setTagList } from '@/store/slices/commonConfig';
import { store } from '@/store/store';

/** Columns fetched during a guest's login are not fetched again right after it. */
const FRESH_MS = 10_000;

/** Fills the cache entry that `usePost` reads for the command. */
const prefetchCommand = (url: string) =>
  queryClient.prefetchQuery({
    queryKey: [url],
    queryFn: async () => (await basePost({ url }))?.data ?? null,
    staleTime: FRESH_MS,
  });

/** The first list can't be requested before these are known. */
export const prefetchColumns = () => prefetchCommand(TAG_LIST_COMMAND);

/** Fetches what the first tab opens with while the splash is up. The tab itself deals with a failure. */
export async function prefetchArticleHome(): Promise<void> {
  void loadBlockedArticles();
  void prefetchCommand(BANNERS_COMMAND);
  void queryClient.prefetchQuery(specialConfigListQuery);
  await prefetchColumns();
  const columns = inOrder(queryClient.getQueryData([TAG_LIST_COMMAND]) ?? null);
  if (!columns.length) return;
  store.dispatch(setTagList(columns));
  if (columns[0].kind !== 'act') await prefetchArticleList(columns[0]._id);
}
