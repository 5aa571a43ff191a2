import { ComingScreen } from '@/components/ComingScreen';

export function FeedbackAppScreen() {
  return <ComingScreen />;
}
