import { ComingScreen } from '@/components/ComingScreen';

export function SplashScreen() {
  return <ComingScreen />;
}
