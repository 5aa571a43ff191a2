import { ComingScreen } from '@/components/ComingScreen';

export function DoubleFestivalScreen() {
  return <ComingScreen />;
}
