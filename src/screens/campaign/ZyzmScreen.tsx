import { ComingScreen } from '@/components/ComingScreen';

export function ZyzmScreen() {
  return <ComingScreen />;
}
