import { ComingScreen } from '@/components/ComingScreen';

export function NotifyCommentScreen() {
  return <ComingScreen />;
}
