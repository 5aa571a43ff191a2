import { ComingScreen } from '@/components/ComingScreen';

export function DeleteAccountDescScreen() {
  return <ComingScreen />;
}
