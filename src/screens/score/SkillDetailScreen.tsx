import { ComingScreen } from '@/components/status/ComingScreen';

export function SkillDetailScreen() {
  return <ComingScreen />;
}
