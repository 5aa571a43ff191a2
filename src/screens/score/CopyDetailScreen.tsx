import { ComingScreen } from '@/components/ComingScreen';

export function CopyDetailScreen() {
  return <ComingScreen />;
}
