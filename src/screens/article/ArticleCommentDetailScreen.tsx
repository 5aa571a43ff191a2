import { ComingScreen } from '@/components/ComingScreen';

export function ArticleCommentDetailScreen() {
  return <ComingScreen />;
}
