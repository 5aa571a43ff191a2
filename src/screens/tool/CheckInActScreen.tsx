import { ComingScreen } from '@/components/status/ComingScreen';

export function CheckInActScreen() {
  return <ComingScreen />;
}
