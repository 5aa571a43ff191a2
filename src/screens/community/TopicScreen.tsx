import { ComingScreen } from '@/components/ComingScreen';

export function TopicScreen() {
  return <ComingScreen />;
}
