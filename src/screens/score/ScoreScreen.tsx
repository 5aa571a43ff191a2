import { AchievementIcon } from '@/components/icons/tabs';
import { ComingTab } from '@/components/status/ComingScreen';

export function ScoreScreen() {
  return <ComingTab title="战绩" Icon={AchievementIcon} />;
}
