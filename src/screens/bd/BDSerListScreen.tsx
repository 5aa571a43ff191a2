import { ComingScreen } from '@/components/status/ComingScreen';

export function BDSerListScreen() {
  return <ComingScreen />;
}
