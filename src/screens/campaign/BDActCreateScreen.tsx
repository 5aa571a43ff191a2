import { ComingScreen } from '@/components/status/ComingScreen';

export function BDActCreateScreen() {
  return <ComingScreen />;
}
