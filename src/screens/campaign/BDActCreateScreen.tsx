import { ComingScreen } from '@/components/ComingScreen';

export function BDActCreateScreen() {
  return <ComingScreen />;
}
