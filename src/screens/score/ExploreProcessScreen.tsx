import { ComingScreen } from '@/components/status/ComingScreen';

export function ExploreProcessScreen() {
  return <ComingScreen />;
}
