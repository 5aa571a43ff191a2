import { ComingScreen } from '@/components/ComingScreen';

export function PersonInfoEditScreen() {
  return <ComingScreen />;
}
