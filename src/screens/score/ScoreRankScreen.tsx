import { ComingScreen } from '@/components/ComingScreen';

export function ScoreRankScreen() {
  return <ComingScreen />;
}
