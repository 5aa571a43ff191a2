import { ComingScreen } from '@/components/ComingScreen';

export function PersonFansScreen() {
  return <ComingScreen />;
}
