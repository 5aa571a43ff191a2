import { ComingScreen } from '@/components/status/ComingScreen';

export function PersonInfoEditScreen() {
  return <ComingScreen />;
}
