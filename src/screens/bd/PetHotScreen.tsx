import { ComingScreen } from '@/components/ComingScreen';

export function PetHotScreen() {
  return <ComingScreen />;
}
