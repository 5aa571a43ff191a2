import { ComingScreen } from '@/components/ComingScreen';

export function ExploreProcessScreen() {
  return <ComingScreen />;
}
