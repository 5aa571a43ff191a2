import { ComingScreen } from '@/components/ComingScreen';

export function EncyclopediaHomeScreen() {
  return <ComingScreen />;
}
