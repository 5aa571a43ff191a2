import { ComingScreen } from '@/components/ComingScreen';

export function ArticleDetailScreen() {
  return <ComingScreen title="资讯详情" />;
}
