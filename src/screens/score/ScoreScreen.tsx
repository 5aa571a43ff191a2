import { ComingTab } from '@/components/ComingScreen';
import { AchievementIcon } from '@/components/icons/tabs';

export function ScoreScreen() {
  return <ComingTab title="战绩" Icon={AchievementIcon} />;
}
