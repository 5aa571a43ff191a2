import { ComingScreen } from '@/components/ComingScreen';

export function FeedbackScreen() {
  return <ComingScreen />;
}
