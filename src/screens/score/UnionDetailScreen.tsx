import { ComingScreen } from '@/components/status/ComingScreen';

export function UnionDetailScreen() {
  return <ComingScreen />;
}
