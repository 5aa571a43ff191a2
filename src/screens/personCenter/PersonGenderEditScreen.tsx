import { ComingScreen } from '@/components/status/ComingScreen';

export function PersonGenderEditScreen() {
  return <ComingScreen />;
}
