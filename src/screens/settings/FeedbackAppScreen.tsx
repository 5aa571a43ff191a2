import { ComingScreen } from '@/components/status/ComingScreen';

export function FeedbackAppScreen() {
  return <ComingScreen />;
}
