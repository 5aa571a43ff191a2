import { ComingScreen } from '@/components/ComingScreen';

export function CloseScreen() {
  return <ComingScreen />;
}
