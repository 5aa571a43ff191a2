import { ComingScreen } from '@/components/ComingScreen';

export function ZaieDetailScreen() {
  return <ComingScreen />;
}
