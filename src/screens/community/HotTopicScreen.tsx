import { ComingScreen } from '@/components/ComingScreen';

export function HotTopicScreen() {
  return <ComingScreen />;
}
