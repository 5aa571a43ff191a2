import { ComingScreen } from '@/components/status/ComingScreen';

export function PersonNickEditScreen() {
  return <ComingScreen />;
}
