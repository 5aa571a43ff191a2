import { ComingScreen } from '@/components/status/ComingScreen';

export function DailyRankScreen() {
  return <ComingScreen />;
}
