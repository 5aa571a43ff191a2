import { ComingScreen } from '@/components/ComingScreen';

export function GlobalSearchScreen() {
  return <ComingScreen />;
}
