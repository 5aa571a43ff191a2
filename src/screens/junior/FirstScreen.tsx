import { ArticleList } from '@/components/article/ArticleList';
import { LateLoading } from '@/components/status/LateLoading';
import { LoadFailed } from '@/components/status/LoadFailed';
import { useTagList } from '@/data/config/useTagList';
import { useAppSelector } from '@/store/hooks';
import { getTagList } from '@/store/slices/commonConfig';

/** The junior home's articles: the game's updates, or else the first column. */
export function FirstScreen() {
  const { hasFailed, refetch } = useTagList();
  const tags = useAppSelector(getTagList);
  const tag = tags.find(({ name }) => name === '更新') ?? tags.at(0);
  if (tag) return <ArticleList id={tag._id} />;
  return hasFailed ? <LoadFailed onRetry={refetch} /> : <LateLoading />;
}
