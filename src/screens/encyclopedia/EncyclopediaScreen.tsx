import { ComingScreen } from '@/components/ComingScreen';

export function EncyclopediaScreen() {
  return <ComingScreen />;
}
