import { ComingScreen } from '@/components/ComingScreen';

export function BDDetailScreen() {
  return <ComingScreen />;
}
