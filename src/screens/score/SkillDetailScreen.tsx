import { ComingScreen } from '@/components/ComingScreen';

export function SkillDetailScreen() {
  return <ComingScreen />;
}
