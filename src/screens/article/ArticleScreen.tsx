import { ArticleIcon } from '@/components/icons/tabs';
import { ComingTab } from '@/components/status/ComingScreen';

export function ArticleScreen() {
  return <ComingTab title="资讯" Icon={ArticleIcon} />;
}
