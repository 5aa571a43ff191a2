import { ComingScreen } from '@/components/ComingScreen';

export function NotifyFollowScreen() {
  return <ComingScreen />;
}
