import { ComingScreen } from '@/components/status/ComingScreen';

export function ZyzmScreen() {
  return <ComingScreen />;
}
