import { ComingScreen } from '@/components/status/ComingScreen';

export function DeleteAccountScreen() {
  return <ComingScreen />;
}
