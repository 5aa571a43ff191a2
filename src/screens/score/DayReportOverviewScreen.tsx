import { ComingScreen } from '@/components/status/ComingScreen';

export function DayReportOverviewScreen() {
  return <ComingScreen />;
}
