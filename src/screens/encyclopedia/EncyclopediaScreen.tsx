import { ComingScreen } from '@/components/status/ComingScreen';

export function EncyclopediaScreen() {
  return <ComingScreen />;
}
