import { ComingScreen } from '@/components/status/ComingScreen';

export function DeleteAccountDescScreen() {
  return <ComingScreen />;
}
