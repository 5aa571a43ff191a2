import { ComingScreen } from '@/components/status/ComingScreen';

export function WeekReportScreen() {
  return <ComingScreen />;
}
