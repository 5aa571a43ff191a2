import { ComingScreen } from '@/components/ComingScreen';

export function ArticleDetailScreen() {
  return <ComingScreen />;
}
