import { ComingScreen } from '@/components/ComingScreen';

export function SpecialArticleScreen() {
  return <ComingScreen />;
}
