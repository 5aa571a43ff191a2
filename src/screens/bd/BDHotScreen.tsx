import { ComingScreen } from '@/components/status/ComingScreen';

export function BDHotScreen() {
  return <ComingScreen />;
}
