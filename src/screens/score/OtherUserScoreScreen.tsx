import { ComingScreen } from '@/components/status/ComingScreen';

export function OtherUserScoreScreen() {
  return <ComingScreen />;
}
