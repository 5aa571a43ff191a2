import { ComingScreen } from '@/components/ComingScreen';

export function NewsDetailScreen() {
  return <ComingScreen />;
}
