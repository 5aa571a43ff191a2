import { ComingScreen } from '@/components/ComingScreen';

export function BDSearchScreen() {
  return <ComingScreen />;
}
