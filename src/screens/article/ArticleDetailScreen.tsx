import { ComingScreen } from '@/components/status/ComingScreen';

export function ArticleDetailScreen() {
  return <ComingScreen title="资讯详情" />;
}
