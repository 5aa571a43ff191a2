import { ComingScreen } from '@/components/ComingScreen';

export function RuleScreen() {
  return <ComingScreen />;
}
