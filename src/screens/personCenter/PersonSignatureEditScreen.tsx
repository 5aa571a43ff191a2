import { ComingScreen } from '@/components/ComingScreen';

export function PersonSignatureEditScreen() {
  return <ComingScreen />;
}
