import { ComingScreen } from '@/components/ComingScreen';

export function BDCommentsScreen() {
  return <ComingScreen />;
}
