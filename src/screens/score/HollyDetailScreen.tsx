import { ComingScreen } from '@/components/ComingScreen';

export function HollyDetailScreen() {
  return <ComingScreen />;
}
