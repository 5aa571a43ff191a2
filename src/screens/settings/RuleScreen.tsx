import { ComingScreen } from '@/components/ComingScreen';

export function RuleScreen() {
  return <ComingScreen title="规则说明" />;
}
