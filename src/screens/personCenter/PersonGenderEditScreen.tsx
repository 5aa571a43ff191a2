import { ComingScreen } from '@/components/ComingScreen';

export function PersonGenderEditScreen() {
  return <ComingScreen />;
}
