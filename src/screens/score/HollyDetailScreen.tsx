import { ComingScreen } from '@/components/status/ComingScreen';

export function HollyDetailScreen() {
  return <ComingScreen />;
}
