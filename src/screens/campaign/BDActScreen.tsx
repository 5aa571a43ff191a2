import { ComingScreen } from '@/components/ComingScreen';

export function BDActScreen() {
  return <ComingScreen />;
}
