import { ComingScreen } from '@/components/ComingScreen';

export function WeekReportScreen() {
  return <ComingScreen />;
}
