import { ComingScreen } from '@/components/status/ComingScreen';

export function PersonFansScreen() {
  return <ComingScreen />;
}
