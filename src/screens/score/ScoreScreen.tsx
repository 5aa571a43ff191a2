import { ComingTab } from '@/components/ComingScreen';

export function ScoreScreen() {
  return <ComingTab />;
}
