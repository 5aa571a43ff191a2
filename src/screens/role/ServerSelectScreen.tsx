import { ComingScreen } from '@/components/ComingScreen';

export function ServerSelectScreen() {
  return <ComingScreen />;
}
