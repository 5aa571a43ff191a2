import { ComingScreen } from '@/components/ComingScreen';

export function DevilChallengeScreen() {
  return <ComingScreen />;
}
