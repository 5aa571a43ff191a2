import { ComingTab } from '@/components/ComingScreen';
import { ArticleIcon } from '@/components/icons/tabs';

export function ArticleScreen() {
  return <ComingTab title="资讯" Icon={ArticleIcon} />;
}
