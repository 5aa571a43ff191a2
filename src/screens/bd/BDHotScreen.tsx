import { ComingScreen } from '@/components/ComingScreen';

export function BDHotScreen() {
  return <ComingScreen />;
}
