import { ComingScreen } from '@/components/ComingScreen';

export function PersonCenterScreen() {
  return <ComingScreen />;
}
