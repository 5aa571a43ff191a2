import { ComingScreen } from '@/components/status/ComingScreen';

export function SpecialArticleScreen() {
  return <ComingScreen />;
}
