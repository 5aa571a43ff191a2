import { ComingScreen } from '@/components/status/ComingScreen';

export function CloseScreen() {
  return <ComingScreen />;
}
