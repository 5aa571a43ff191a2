import { ComingScreen } from '@/components/ComingScreen';

export function AddTopicScreen() {
  return <ComingScreen />;
}
