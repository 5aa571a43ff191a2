import { ComingScreen } from '@/components/status/ComingScreen';

export function BDActScreen() {
  return <ComingScreen />;
}
