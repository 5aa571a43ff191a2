import { ComingScreen } from '@/components/status/ComingScreen';

export function BDPreviewScreen() {
  return <ComingScreen />;
}
