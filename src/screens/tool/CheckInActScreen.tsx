import { ComingScreen } from '@/components/ComingScreen';

export function CheckInActScreen() {
  return <ComingScreen />;
}
