import { ComingScreen } from '@/components/ComingScreen';

export function NewsSearchScreen() {
  return <ComingScreen />;
}
