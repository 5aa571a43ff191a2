import { ComingScreen } from '@/components/status/ComingScreen';

export function NotifyLikeScreen() {
  return <ComingScreen />;
}
