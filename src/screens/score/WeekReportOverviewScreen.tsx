import { ComingScreen } from '@/components/ComingScreen';

export function WeekReportOverviewScreen() {
  return <ComingScreen />;
}
