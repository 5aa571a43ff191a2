import { ComingScreen } from '@/components/ComingScreen';

export function UnionDetailScreen() {
  return <ComingScreen />;
}
