import { ComingScreen } from '@/components/ComingScreen';

export function NotifyHomeScreen() {
  return <ComingScreen />;
}
