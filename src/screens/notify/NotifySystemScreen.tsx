import { ComingScreen } from '@/components/ComingScreen';

export function NotifySystemScreen() {
  return <ComingScreen />;
}
