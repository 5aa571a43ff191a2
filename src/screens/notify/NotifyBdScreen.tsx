import { ComingScreen } from '@/components/status/ComingScreen';

export function NotifyBdScreen() {
  return <ComingScreen />;
}
