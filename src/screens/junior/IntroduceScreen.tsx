import { ComingScreen } from '@/components/ComingScreen';

export function IntroduceScreen() {
  return <ComingScreen />;
}
