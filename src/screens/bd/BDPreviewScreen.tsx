import { ComingScreen } from '@/components/ComingScreen';

export function BDPreviewScreen() {
  return <ComingScreen />;
}
