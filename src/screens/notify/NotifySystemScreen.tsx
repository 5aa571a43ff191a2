import { ComingScreen } from '@/components/status/ComingScreen';

export function NotifySystemScreen() {
  return <ComingScreen />;
}
