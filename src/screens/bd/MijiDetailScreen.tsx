import { ComingScreen } from '@/components/status/ComingScreen';

export function MijiDetailScreen() {
  return <ComingScreen />;
}
