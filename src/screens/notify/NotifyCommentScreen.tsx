import { ComingScreen } from '@/components/status/ComingScreen';

export function NotifyCommentScreen() {
  return <ComingScreen />;
}
