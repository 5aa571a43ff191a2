import { ComingScreen } from '@/components/status/ComingScreen';

export function NotifyFollowScreen() {
  return <ComingScreen />;
}
