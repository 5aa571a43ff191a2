import { ComingScreen } from '@/components/status/ComingScreen';

export function BackGuideScreen() {
  return <ComingScreen />;
}
