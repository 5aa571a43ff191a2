import { ComingScreen } from '@/components/status/ComingScreen';

export function WeekReportOverviewScreen() {
  return <ComingScreen />;
}
