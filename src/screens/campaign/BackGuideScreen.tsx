import { ComingScreen } from '@/components/ComingScreen';

export function BackGuideScreen() {
  return <ComingScreen />;
}
