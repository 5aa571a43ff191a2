import { ComingScreen } from '@/components/status/ComingScreen';

export function DoubleFestivalScreen() {
  return <ComingScreen />;
}
