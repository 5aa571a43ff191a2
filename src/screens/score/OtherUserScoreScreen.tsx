import { ComingScreen } from '@/components/ComingScreen';

export function OtherUserScoreScreen() {
  return <ComingScreen />;
}
