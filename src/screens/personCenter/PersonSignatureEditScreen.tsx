import { ComingScreen } from '@/components/status/ComingScreen';

export function PersonSignatureEditScreen() {
  return <ComingScreen />;
}
