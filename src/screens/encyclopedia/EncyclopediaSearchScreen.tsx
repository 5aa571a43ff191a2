import { ComingScreen } from '@/components/ComingScreen';

export function EncyclopediaSearchScreen() {
  return <ComingScreen />;
}
