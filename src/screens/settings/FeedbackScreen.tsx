import { ComingScreen } from '@/components/ComingScreen';

export function FeedbackScreen() {
  return <ComingScreen title="意见反馈" />;
}
