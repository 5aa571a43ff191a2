import { ComingTab } from '@/components/ComingScreen';

export function ArticleScreen() {
  return <ComingTab />;
}
