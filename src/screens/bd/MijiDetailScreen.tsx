import { ComingScreen } from '@/components/ComingScreen';

export function MijiDetailScreen() {
  return <ComingScreen />;
}
