import { ComingScreen } from '@/components/ComingScreen';

export function BDTopScreen() {
  return <ComingScreen />;
}
