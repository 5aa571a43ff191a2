import { ComingScreen } from '@/components/status/ComingScreen';

export function RuleScreen() {
  return <ComingScreen title="规则说明" />;
}
