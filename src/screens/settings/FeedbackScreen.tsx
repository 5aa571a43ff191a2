import { ComingScreen } from '@/components/status/ComingScreen';

export function FeedbackScreen() {
  return <ComingScreen title="意见反馈" />;
}
