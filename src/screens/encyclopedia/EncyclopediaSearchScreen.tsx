import { ComingScreen } from '@/components/status/ComingScreen';

export function EncyclopediaSearchScreen() {
  return <ComingScreen />;
}
