import { ComingScreen } from '@/components/ComingScreen';

export function BDSerListScreen() {
  return <ComingScreen />;
}
