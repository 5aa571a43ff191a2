import { ComingScreen } from '@/components/status/ComingScreen';

export function IntroduceScreen() {
  return <ComingScreen title="青少年模式" />;
}
