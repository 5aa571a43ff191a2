import { ComingScreen } from '@/components/status/ComingScreen';

export function CopyDetailScreen() {
  return <ComingScreen />;
}
