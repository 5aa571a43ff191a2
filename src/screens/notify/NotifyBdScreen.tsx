import { ComingScreen } from '@/components/ComingScreen';

export function NotifyBdScreen() {
  return <ComingScreen />;
}
