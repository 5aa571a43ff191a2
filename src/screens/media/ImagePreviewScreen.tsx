import { ComingScreen } from '@/components/ComingScreen';

export function ImagePreviewScreen() {
  return <ComingScreen />;
}
