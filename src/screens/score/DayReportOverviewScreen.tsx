import { ComingScreen } from '@/components/ComingScreen';

export function DayReportOverviewScreen() {
  return <ComingScreen />;
}
