import { ComingScreen } from '@/components/ComingScreen';

export function DailyRankScreen() {
  return <ComingScreen />;
}
