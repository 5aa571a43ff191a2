import { ComingScreen } from '@/components/status/ComingScreen';

export function ScoreRankScreen() {
  return <ComingScreen />;
}
