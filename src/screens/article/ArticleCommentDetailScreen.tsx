import { ComingScreen } from '@/components/status/ComingScreen';

export function ArticleCommentDetailScreen() {
  return <ComingScreen />;
}
