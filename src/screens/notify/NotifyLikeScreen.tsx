import { ComingScreen } from '@/components/ComingScreen';

export function NotifyLikeScreen() {
  return <ComingScreen />;
}
