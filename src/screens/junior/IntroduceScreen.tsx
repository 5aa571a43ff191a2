import { ComingScreen } from '@/components/ComingScreen';

export function IntroduceScreen() {
  return <ComingScreen title="青少年模式" />;
}
