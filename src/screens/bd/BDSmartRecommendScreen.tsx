import { ComingScreen } from '@/components/status/ComingScreen';

export function BDSmartRecommendScreen() {
  return <ComingScreen />;
}
