import { ComingScreen } from '@/components/status/ComingScreen';

export function PetHotScreen() {
  return <ComingScreen />;
}
