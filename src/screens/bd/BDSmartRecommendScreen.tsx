import { ComingScreen } from '@/components/ComingScreen';

export function BDSmartRecommendScreen() {
  return <ComingScreen />;
}
