import { ComingScreen } from '@/components/ComingScreen';

export function AddNewsScreen() {
  return <ComingScreen />;
}
