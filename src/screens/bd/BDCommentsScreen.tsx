import { ComingScreen } from '@/components/status/ComingScreen';

export function BDCommentsScreen() {
  return <ComingScreen />;
}
