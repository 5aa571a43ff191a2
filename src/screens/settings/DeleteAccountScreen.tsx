import { ComingScreen } from '@/components/ComingScreen';

export function DeleteAccountScreen() {
  return <ComingScreen />;
}
