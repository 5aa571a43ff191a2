import { ComingScreen } from '@/components/ComingScreen';

export function PersonNickEditScreen() {
  return <ComingScreen />;
}
