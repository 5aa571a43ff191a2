import { ComingScreen } from '@/components/status/ComingScreen';

export function BDTopScreen() {
  return <ComingScreen />;
}
