import { ComingScreen } from '@/components/status/ComingScreen';

export function ZaieDetailScreen() {
  return <ComingScreen />;
}
